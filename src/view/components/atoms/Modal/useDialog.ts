import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {useBackButton} from '#/view/hooks/useBackButton';
import type {UseDialog} from './types';

/** The second half of a double press comes within this time. It was meant for what stood here before the sheet. */
const DOUBLE_PRESS_MS = 300;

/** On phones the back key and the screen reader's gesture for "away" close the sheet. */
export const useDialog: UseDialog = close => {
  const [openedAt] = useState(() => Date.now());
  useBackButton(() => {
    close?.();
    return true;
  });
  // The keyboard of the page would stay above the sheet.
  useEffect(() => Keyboard.dismiss(), []);
  return {
    accessibilityViewIsModal: true,
    onAccessibilityEscape: close,
    onStartShouldSetResponderCapture: () => Date.now() < openedAt + DOUBLE_PRESS_MS,
  };
};
