import {useEffect, useState} from 'react';

const LONG_WAIT_MS = 4000;

/** Whether a wait has become so long that a member wants to know how to go on. */
export function useLongWait(isWaiting = true): boolean {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), LONG_WAIT_MS);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting]);
  return isLong;
}
