import {StyleSheet, useWindowDimensions} from 'react-native';
import {breakpointMinWidths} from '#/view/styles/breakpoints';
import type {AnimatedChildrenWrapperProps} from './types';

export const DURATION_MS = 650;
export const SLIDE_PX = 180;

/** Where the content stands in its page. */
export function usePageStyle({
  centerContent = false,
  loading = false,
  useDefaultPadding = true,
}: AnimatedChildrenWrapperProps) {
  const {width} = useWindowDimensions();
  return [
    styles.page,
    (centerContent || loading) && styles.centered,
    useDefaultPadding && styles.padded,
    useDefaultPadding && width < breakpointMinWidths.tablet && styles.paddedSides,
  ];
}

const styles = StyleSheet.create({
  centered: {justifyContent: 'center'},
  padded: {paddingBottom: 16, paddingTop: 12},
  paddedSides: {paddingHorizontal: 16},
  page: {flex: 1, justifyContent: 'flex-start', width: '100%'},
});
