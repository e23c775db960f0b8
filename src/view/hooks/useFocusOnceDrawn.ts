import {useEffect, useEffectEvent} from 'react';
import {Platform, type TextInput} from 'react-native';

/**
 * Puts the caret into an input once its page has been drawn. Given while the page is made, the focus would make a
 * slow browser show the page later.
 */
export function useFocusOnceDrawn(findInput: () => TextInput | null): void {
  const focus = useEffectEvent(() => {
    // The member may have been quicker, and be typing a password elsewhere by now.
    if (Platform.OS !== 'web' || document.activeElement === document.body) findInput()?.focus();
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => focus());
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
}
