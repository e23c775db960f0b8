import {useEffect, useState} from 'react';

/** The value as it was a moment ago. One that comes and goes within that moment never shows. */
export function useLate<Value>(value: Value, delayMs: number): Value {
  const [late, setLate] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setLate(value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return late;
}
