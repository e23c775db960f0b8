import {useWindowDimensions} from 'react-native';

/**
 * Keeps whole what is so wide at the usual text size. Where a row may wrap, phones share out its first line as if texts
 * needed no room, and then break them within their words; browsers know better.
 */
export function useWordWidth(width: number) {
  return {minWidth: width * useWindowDimensions().fontScale};
}
