/*
 * Draws a line two pixels thick as the border of an empty view, indented by 16 pixels at both ends
 * unless `fullWidth` is set.
 */
import {StyleSheet, View} from 'react-native';
import theme from '#/view/styles/theme';

/** A line between things of one card. */
export const Separator = ({fullWidth = false}: {fullWidth?: boolean}) => (
  <View style={[styles.line, !fullWidth && styles.indented]} />
);

const styles = StyleSheet.create({
  indented: {marginHorizontal: 16},
  line: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
});
