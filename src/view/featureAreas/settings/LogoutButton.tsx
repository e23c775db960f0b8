/*
 * Draws a card of one row that logs the member out when it is pressed.
 */
import {logout} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {Card} from '#/view/components/rows/Card';
import {HeaderLabelText} from '#/view/components/rows/CardRow';
import {useAppDispatch} from '#/view/hooks/store';
import {ListRow} from './ListRow';

/** Ends the session at once, without a question. */
export function LogoutButton() {
  const dispatch = useAppDispatch();
  const logOut = withOnPressTracking('logout', () => {
    // The event is recorded before the dispatch, ahead of whatever the logout changes in the
    // store.
    analyticsEvents.LOGOUT.record({trigger: 'settings-logout-button-press'});
    // The flag is false because this logout comes from a press and not from idle time.
    dispatch(logout({isFromIdle: false}));
  });
  return (
    <Card onPress={logOut} testID="LogoutButton" webHighlightOnHover>
      <ListRow label={<HeaderLabelText color="firePink" text={copy.logout} />} />
    </Card>
  );
}
