import {useEffect, useRef, useState} from 'react';
import {Platform} from 'react-native';

/**
 * The value as it was a moment ago, and while a press goes on the value as it was before: a browser counts no press
 * whose button has moved away. A value that comes and goes within that time never shows.
 */
export function useLate<Value>(value: Value, delayMs: number): Value {
  const [late, setLate] = useState(value);
  const isPressing = useIsPressing();
  useEffect(() => {
    const timer = setInterval(() => {
      if (isPressing.current) return;
      setLate(value);
      clearInterval(timer);
    }, delayMs);
    return () => clearInterval(timer);
  }, [value, delayMs, isPressing]);
  return late;
}

function useIsPressing() {
  const isPressing = useRef(false);
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const follow = (event: Event) => {
      isPressing.current = event.type === 'pointerdown';
    };
    const types = ['pointerdown', 'pointerup', 'pointercancel'];
    for (const type of types) document.addEventListener(type, follow, true);
    return () => {
      for (const type of types) document.removeEventListener(type, follow, true);
    };
  }, []);
  return isPressing;
}
