/*
 * Styles shared by both upload boxes: box is the base, and open or tall comes after it in the
 * style list to add or override.
 */
import {StyleSheet} from 'react-native';
import theme from '#/view/styles/theme';

export const boxStyles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: theme.colors.lightGray,
    borderRadius: 16,
    borderStyle: 'dashed',
    borderWidth: 1,
    gap: 8,
    padding: 24,
  },
  /** While a file hangs over the page. */
  open: {backgroundColor: theme.colors.lightestBlue, borderColor: theme.colors.blue},
  tall: {justifyContent: 'center', minHeight: 280},
});
