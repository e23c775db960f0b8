import {useEffect, useEffectEvent} from 'react';

/** Calls back each second, for rules that hang on the clock, while it is active. */
export function useEverySecond(isActive: boolean, onTick: () => void): void {
  const tick = useEffectEvent(onTick);
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isActive]);
}
