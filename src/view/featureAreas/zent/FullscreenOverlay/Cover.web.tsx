/*
 * Covers the page in a browser, with the props of useDialog on the covering view.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useDialog} from '#/view/components/sheetParts/Modal/useDialog';
import {coverStyles} from './coverStyles';
import type {Cover as CoverType} from './types';

export const Cover: CoverType = ({children}) => (
  <View {...useDialog()} style={[coverStyles.cover, styles.fixed]}>
    {children}
  </View>
);

/**
 * Placed after the shared style, 'fixed' replaces its 'absolute' and ties the cover to the window.
 */
const styles = StyleSheet.create({
  fixed: {outlineStyle: 'none', position: 'fixed'} as unknown as ViewStyle,
});
