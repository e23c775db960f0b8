import {CardStatusCode} from '#/constants/card';
import {cardStatusSelector, delinquentTotalDaysSelector, isCardSuspendedSelector} from '#/selectors/card';
import {requiresIdentityCheckSelector} from '#/selectors/user';
import {useAppSelector} from '#/view/hooks/store';
import {CardFraudBlockedNotification} from './CardFraudBlockedNotification';
import {ClosedAccountNotification} from './ClosedAccountNotification';
import {FreezeCardNotification} from './FreezeCardNotification';
import {HeaderNotification} from './HeaderNotification';
import {SuspendedCardNotification} from './SuspendedCardNotification';

/** What the member has to know about the account before anything else. */
export function DashboardHeader({loading}: {loading: boolean}) {
  const cardStatus = useAppSelector(cardStatusSelector);
  return (
    <>
      <ClosedAccountNotification shouldShow={cardStatus === CardStatusCode.CLOSED} />
      <CardFraudBlockedNotification shouldShow={useAppSelector(requiresIdentityCheckSelector)} />
      <FreezeCardNotification
        cardStatus={cardStatus}
        daysPastDue={useAppSelector(delinquentTotalDaysSelector)}
      />
      <HeaderNotification loading={loading} />
      <SuspendedCardNotification shouldShow={useAppSelector(isCardSuspendedSelector)} />
    </>
  );
}
