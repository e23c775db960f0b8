/*
 * Draws a short text in a coloured pill. A colour name picks the background from a fixed table,
 * while the text colour is chosen separately. The caller's style comes last and can override the
 * background too.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Text} from '#/view/components/text/Text';
import theme, {type ColorName} from '#/view/styles/theme';

/**
 * The keys are also the values that `color` accepts, so removing one breaks its callers at type
 * check.
 */
const backgrounds = {
  blue: theme.colors.lightestBlue,
  gray: theme.colors.lighterGray,
  green: theme.colors.lightestGreen2,
  lightGray: theme.colors.lightestGray,
  red: theme.colors.softPink,
  yellow: theme.colors.lightYellow,
};

interface TagProps {
  text: string;
  color?: keyof typeof backgrounds;
  textColor?: ColorName;
  textTransform?: TextStyle['textTransform'];
  style?: StyleProp<ViewStyle>;
}

/** A word or two about the thing beside it. */
export const Tag = ({
  color = 'red',
  style,
  text,
  textColor = 'darkGray',
  textTransform = 'uppercase',
}: TagProps) => (
  <View style={[styles.pill, {backgroundColor: backgrounds[color]}, style]}>
    <Text color={textColor} size="xs" textTransform={textTransform} weight="thick">
      {text}
    </Text>
  </View>
);

/**
 * The radius is cut to what the pill's height allows, which gives round ends.
 */
const styles = StyleSheet.create({
  pill: {borderRadius: 100, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 4},
});
