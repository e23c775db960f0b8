import {useSyncExternalStore} from 'react';
import {AccessibilityInfo} from 'react-native';

export const FEEDBACK_MS = 100;
export const APPEAR_MS = 250;

let isReduced = false;
const listeners = new Set<() => void>();

function setReduced(next: boolean) {
  isReduced = next;
  for (const listener of listeners) listener();
}

AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);

/** Whether the member asked the device for less motion: fades stay, everything else stands still. */
export const isMotionReduced = () => isReduced;

export const useReducedMotion = () =>
  useSyncExternalStore(
    listener => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    isMotionReduced,
    isMotionReduced,
  );
