import {useEffect, useState} from 'react';

const SIXTY_SECONDS = 60;

/** Seconds until a new code may be asked for. They pass by the clock, since phones hold timers in the background. */
export function useCountDown() {
  const [end, setEnd] = useState(inSixtySeconds);
  const [now, setNow] = useState(Date.now);
  const timeLeft = Math.min(SIXTY_SECONDS, Math.max(0, Math.ceil((end - now) / 1000)));
  const isRunning = timeLeft > 0;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  const resetCountDown = () => {
    setNow(Date.now());
    setEnd(inSixtySeconds());
  };
  return {resetCountDown, timeLeft, timeLeftDisplay: minutesAndSeconds(timeLeft)};
}

const inSixtySeconds = () => Date.now() + SIXTY_SECONDS * 1000;

const minutesAndSeconds = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map(part => String(part).padStart(2, '0')).join(':');
