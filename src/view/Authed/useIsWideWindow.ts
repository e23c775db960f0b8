import {Platform, useWindowDimensions} from 'react-native';
import {breakpointMinWidths} from '#/view/styles/breakpoints';

/** Whether the window has room for the side menu. Whoever zooms in has a narrower one. */
export function useIsWideWindow(): boolean {
  const {width} = useWindowDimensions();
  return Platform.OS === 'web' && width > breakpointMinWidths.desktop;
}
