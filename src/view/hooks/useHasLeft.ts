import {useEffect, useRef} from 'react';
import type {RootState} from '#/reducers/root/types';
import {routerLocationSelector} from '#/selectors/router';
import {useStore} from './reactRedux';
import {useAppSelector} from './store';

/**
 * Gives a test for what outlasts the component: whether the member has left, so that only a toast can tell them how it
 * went. They may also have closed the sheet that would, while the component stays.
 */
export function useHasLeft(isClosed = false) {
  const store = useStore<RootState>();
  const page = useAppSelector(routerLocationSelector);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = !isClosed;
    return () => {
      isShown.current = false;
    };
  }, [isClosed]);
  // A refusal may lead to the page that asks for a new code. The store knows at once, the screen is drawn later.
  return () => !isShown.current || routerLocationSelector(store.getState()) !== page;
}
