import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {Notification} from '#/view/components/notices/Notification';
import {trackedPress} from '#/view/components/press/trackedPress';
import {useLinkTo} from '#/view/hooks/useLinkTo';

/** Leads a member who is past due to the payments page. */
export function OverdueNotification({overdue}: {overdue: boolean}) {
  const linkTo = useLinkTo();
  if (!overdue) return null;
  return (
    <Notification
      {...linkTo(routerPaths.payments, trackedPress({location: 'perks', trigger: 'overdue-notification'}))}
      iconName="ic_circle_exclamation"
      innerText={copy.perks.cashback.existing.overdue}
      notificationStyle="pink"
      testID="cashbackOverdueNotification"
    />
  );
}
