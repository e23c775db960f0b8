import {useEffect} from 'react';
import {Keyboard} from 'react-native';
import {useBackButton} from '#/view/hooks/useBackButton';
import type {UseDialog} from './types';

/** On phones the back key and the screen reader's gesture for "away" close the sheet. */
export const useDialog: UseDialog = close => {
  useBackButton(() => {
    close?.();
    return true;
  });
  // The keyboard of the page would stay above the sheet.
  useEffect(() => Keyboard.dismiss(), []);
  return {accessibilityViewIsModal: true, onAccessibilityEscape: close};
};
