import {type ReactNode, useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';

/** Has iPhones speak a text when it appears. Elsewhere the live region around it does that. */
export function useAnnouncement(text: ReactNode): void {
  useEffect(() => {
    if (Platform.OS !== 'ios' || typeof text !== 'string' || !text) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});
  }, [text]);
}
