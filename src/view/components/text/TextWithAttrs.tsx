import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text, type TextProps} from './Text';

export interface TextWithAttrsProps extends TextProps {
  /** Shown in place of the children. */
  text?: ReactNode;
}

/** Makes a text element with a look of its own, which the place of use may still override. */
export function TextWithAttrs(attributes: TextProps, attributeStyle?: StyleProp<TextStyle>) {
  return ({text, children, style, ...props}: TextWithAttrsProps) => (
    <Text {...attributes} {...props} style={[attributes.style, attributeStyle, style]}>
      {text ?? children}
    </Text>
  );
}
