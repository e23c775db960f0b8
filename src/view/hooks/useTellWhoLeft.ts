import {activateNotificationToast} from '#/actions/creators';
import {NotificationTypes} from '#/constants/notifications';
import type {RootState} from '#/reducers/root/types';
import {routerLocationSelector} from '#/selectors/router';
import {useStore} from './reactRedux';
import {useAppSelector} from './store';
import {useIsShown} from './useIsShown';

/** Has a toast tell how a change went when the form, sheet or page that would is no longer there. */
export function useTellWhoLeft() {
  const store = useStore<RootState>();
  const isShown = useIsShown();
  const page = useAppSelector(routerLocationSelector);
  return (text: string, type: NotificationTypes = NotificationTypes.FAILURE) => {
    // A refusal may lead to the page that asks for a new code. The store knows at once, the screen is drawn later.
    const isLeaving = routerLocationSelector(store.getState()) !== page;
    if (isLeaving || !isShown()) store.dispatch(activateNotificationToast({text, type}));
  };
}
