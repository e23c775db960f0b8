/*
 * The look that the covers of all platforms share.
 */
import {StyleSheet} from 'react-native';
import theme from '#/view/styles/theme';

export const coverStyles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, backgroundColor: theme.colors.white, zIndex: 999},
});
