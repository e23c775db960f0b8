import {createContext, type RefObject, useContext, useLayoutEffect} from 'react';
import type {ScrollView} from 'react-native';

/** What scrolls the page or sheet around. */
export const ScrollerContext = createContext<RefObject<ScrollView | null> | null>(null);

/** For content that takes the place of another one, as the next step of a sheet does: it shows from its top. */
export function useStartAtTop(): void {
  const scroller = useContext(ScrollerContext);
  useLayoutEffect(() => scroller?.current?.scrollTo({animated: false, y: 0}), [scroller]);
}
