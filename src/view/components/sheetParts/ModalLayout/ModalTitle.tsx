import {StyleSheet, Text, type TextProps} from 'react-native';
import {type Pixels, pixelsOf} from '#/view/styles/pixels';
import theme, {type ColorName} from '#/view/styles/theme';

interface ModalTitleProps extends TextProps {
  color?: ColorName;
  /** "12px" beside an icon. */
  paddingLeft?: Pixels;
}

/** The heading of a sheet, from which screen readers also take the sheet's name. */
export const ModalTitle = ({color = 'darkGray', paddingLeft = '0px', style, ...props}: ModalTitleProps) => (
  <Text
    accessibilityRole="header"
    aria-level={2}
    {...props}
    style={[styles.title, {color: theme.colors[color], paddingLeft: pixelsOf(paddingLeft)}, style]}
  />
);

const styles = StyleSheet.create({
  title: {flexShrink: 1, fontFamily: theme.fonts.thick, fontSize: 20, lineHeight: 24},
});
