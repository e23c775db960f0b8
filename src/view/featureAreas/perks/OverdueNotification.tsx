import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {Notification} from '#/view/components/atoms/Notification';
import {trackedPress} from '#/view/components/atoms/trackedPress';
import {useAppDispatch} from '#/view/hooks';

/** Leads a member who is past due to the payments page. */
export function OverdueNotification({overdue}: {overdue: boolean}) {
  const dispatch = useAppDispatch();
  if (!overdue) return null;
  return (
    <Notification
      iconName="ic_circle_exclamation"
      innerText={copy.perks.cashback.existing.overdue}
      notificationStyle="pink"
      onPress={trackedPress({location: 'perks', trigger: 'overdue-notification'}, () =>
        dispatch(setRoute(routerPaths.payments)),
      )}
      testID="cashbackOverdueNotification"
    />
  );
}
