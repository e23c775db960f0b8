import type {ReactNode} from 'react';
import {View, type ViewProps, type ViewStyle} from 'react-native';

type LayoutProps = Pick<
  ViewStyle,
  | 'alignContent'
  | 'alignItems'
  | 'flex'
  | 'flexBasis'
  | 'flexDirection'
  | 'flexWrap'
  | 'justifyContent'
  | 'width'
>;

interface AlignedViewProps extends ViewProps, LayoutProps {}

export interface TwoColumnsProps extends AlignedViewProps {
  left?: ReactNode;
  right?: ReactNode;
  leftColProps?: AlignedViewProps;
  rightColProps?: AlignedViewProps;
}

/** A flex container that takes its layout as properties. */
export function AlignedView({
  alignContent,
  alignItems,
  flex,
  flexBasis,
  flexDirection,
  flexWrap,
  justifyContent,
  width,
  style,
  ...props
}: AlignedViewProps) {
  const layout = {alignContent, alignItems, flex, flexBasis, flexDirection, flexWrap, justifyContent, width};
  return <View {...props} style={[layout, style]} />;
}

AlignedView.Row = (props: AlignedViewProps) => <AlignedView flexDirection="row" {...props} />;

AlignedView.Col = (props: AlignedViewProps) => <AlignedView flexDirection="column" {...props} />;

AlignedView.TwoColumns = ({left, right, leftColProps, rightColProps, ...props}: TwoColumnsProps) => (
  <AlignedView.Row width="100%" {...props}>
    <AlignedView.Col {...leftColProps}>{left}</AlignedView.Col>
    <AlignedView.Col {...rightColProps}>{right}</AlignedView.Col>
  </AlignedView.Row>
);
