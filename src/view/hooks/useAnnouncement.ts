import {type ReactNode, useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';

/** Has phones speak a text when it appears. On Android and in browsers the live region around it does that, if any. */
export function useAnnouncement(text: ReactNode, hasLiveRegion = true): void {
  const isSpoken = Platform.OS === 'ios' || (Platform.OS === 'android' && !hasLiveRegion);
  useEffect(() => {
    if (!isSpoken || typeof text !== 'string' || !text) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});
  }, [isSpoken, text]);
}
