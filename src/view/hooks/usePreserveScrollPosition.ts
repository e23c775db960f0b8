import {useCallback, useState} from 'react';
import type {ScrollView} from 'react-native';

interface ScrollMemory {
  position: number;
  ref: ScrollView | null;
}

const untouched: ScrollMemory = {position: 0, ref: null};

/** Remembers, for each key, how far a view was scrolled and which view that was. Without a key it forgets. */
export function usePreserveScrollPosition(key?: string | null) {
  const [memory, setMemory] = useState<ReadonlyMap<string, ScrollMemory>>(new Map());
  const remember = useCallback(
    (change: Partial<ScrollMemory>) => {
      if (typeof key !== 'string') return;
      setMemory(known => new Map(known).set(key, {...untouched, ...known.get(key), ...change}));
    },
    [key],
  );
  return {
    scroll: (typeof key === 'string' && memory.get(key)) || untouched,
    setRef: useCallback((ref: ScrollView | null) => remember({ref}), [remember]),
    setScrollPosition: useCallback((position: number) => remember({position}), [remember]),
  };
}
