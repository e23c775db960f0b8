/*
 * Shares the black layer and its shown opacity between the native and the web scrim.
 */
import {StyleSheet} from 'react-native';
import theme from '#/view/styles/theme';

export const scrimStyles = StyleSheet.create({
  scrim: {...StyleSheet.absoluteFill, backgroundColor: theme.colors.absoluteBlack},
  shown: {opacity: 0.5},
});
