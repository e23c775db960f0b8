import {useWindowDimensions} from 'react-native';

/** Whether texts are so large, by the phone's settings or the browser's zoom, that a line holds two or three words. */
export function useLargeTexts(): boolean {
  const {fontScale, width} = useWindowDimensions();
  return width / fontScale < 280;
}
