import type {ReactNode} from 'react';
import {View} from 'react-native';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';

export interface SpacingProps {
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
  children?: ReactNode;
}

/** Margins in spacing units around its children; without any it is a gap. */
export function Spacing({top = 0, right = 0, bottom = 0, left = 0, children}: SpacingProps) {
  const margins = {
    marginTop: top * BASE_SPACING_UNIT,
    marginRight: right * BASE_SPACING_UNIT,
    marginBottom: bottom * BASE_SPACING_UNIT,
    marginLeft: left * BASE_SPACING_UNIT,
  };
  return <View style={margins}>{children}</View>;
}

export default Spacing;
