import {StyleSheet, Text, type TextProps} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';

/** A note that stands out a little. */
export const SmallThickText = ({color = 'darkGray', style, ...props}: TextProps & {color?: ColorName}) => (
  <Text {...props} style={[styles.text, {color: theme.colors[color]}, style]} />
);

const styles = StyleSheet.create({text: {fontFamily: theme.fonts.thick, fontSize: 13, lineHeight: 20}});
