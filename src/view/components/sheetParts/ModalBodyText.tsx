/*
 * Sets defaults for a sheet's text; the caller's `style` is merged last, so it wins over them.
 */
import {StyleSheet, Text, type TextProps} from 'react-native';
import {type Pixels, pixelsOf} from '#/view/styles/pixels';
import theme, {type ColorName} from '#/view/styles/theme';

interface ModalBodyTextProps extends TextProps {
  color?: ColorName;
  fontSize?: Pixels;
}

/** Body text of sheets. */
export const ModalBodyText = ({
  color = 'darkGray',
  fontSize = '16px',
  style,
  ...props
}: ModalBodyTextProps) => (
  <Text {...props} style={[styles.text, {color: theme.colors[color], fontSize: pixelsOf(fontSize)}, style]} />
);

/**
 * The line height stays 24 whatever `fontSize` says, unless `style` changes it.
 */
const styles = StyleSheet.create({text: {fontFamily: theme.fonts.regular, lineHeight: 24}});
