import {logout} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {useAppDispatch} from '#/view/hooks/store';

/** What a press on "Log out" in one of the bars does. */
export function useLogOut() {
  const dispatch = useAppDispatch();
  return () => {
    analyticsEvents.LOGOUT.record({trigger: 'nav-menu-logout-button-press'});
    dispatch(logout({isFromIdle: false}));
  };
}
