import {useCallback, useState} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';

/** Measures how long the member takes, from the first drawing or the last reset. */
export function useStopwatch() {
  const [startTime, setStartTime] = useState(Date.now);
  /** Keeps its identity, so that an effect may run it once. */
  const resetTimer = useCallback(() => setStartTime(Date.now()), []);
  const trackTimeSpent = (trigger: string) =>
    analyticsEvents.LOG_TIME_SPENT.record({secondsElapsed: (Date.now() - startTime) / 1000, trigger});
  return {resetTimer, startTime, trackTimeSpent};
}
