import {useEffect, useEffectEvent, useLayoutEffect} from 'react';
import {BackHandler, Keyboard} from 'react-native';
import type {UseDialog} from './types';

/** On phones the back key and the screen reader's gesture for "away" close the sheet. */
export const useDialog: UseDialog = close => {
  const closeByKey = useEffectEvent(() => {
    close?.();
    return true;
  });
  // Before `useBackButton` listens in what the sheet comes with: who came last is asked first.
  useLayoutEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeByKey());
    return () => subscription.remove();
  }, []);
  // The keyboard of the page would stay above the sheet.
  useEffect(() => Keyboard.dismiss(), []);
  return {accessibilityViewIsModal: true, onAccessibilityEscape: close};
};
