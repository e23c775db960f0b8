import {useLayoutEffect, useState} from 'react';
import {APPEAR_MS} from '#/view/styles/motion';

/** A sheet takes its time to come up, and then stands still for a second. */
export const HOLD_MS = APPEAR_MS + 1000;

/**
 * What sends something from a sheet takes no press before it has stood there for a second with the same words: it may
 * have come up under a finger that meant something else. A press before that starts the second anew.
 */
export function useHold(sends: boolean, words?: string) {
  const [hasStood, setStood] = useState(false);
  const [refusals, setRefusals] = useState(0);
  useLayoutEffect(() => {
    if (!sends) return undefined;
    const timer = setTimeout(() => setStood(true), HOLD_MS);
    return () => {
      clearTimeout(timer);
      setStood(false);
    };
  }, [sends, words, refusals]);
  return {isHeld: sends && !hasStood, refuse: () => setRefusals(count => count + 1)};
}
