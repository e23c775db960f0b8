import {copy} from '#/copy/copy';
import {paymentCoverFetchStatusSelector, paymentListsFetchStatusSelector} from '#/selectors/accountData';
import {isAutopayActiveSelector} from '#/selectors/autopaySettings';
import {scheduledPaymentsArraySelector} from '#/selectors/scheduledPayments';
import {LoadingOrErrorView} from '#/view/components/loading/LoadingOrErrorView';
import {Card} from '#/view/components/rows/Card';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {useAppSelector} from '#/view/hooks/store';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

/** The page of the payments to come. What it lists stays while it can't be read again; that there is none doesn't. */
export function ScheduledPayments() {
  const hasPayments = useAppSelector(scheduledPaymentsArraySelector).length > 0;
  const fetchStatus = useAppSelector(
    hasPayments ? paymentListsFetchStatusSelector : paymentCoverFetchStatusSelector,
  );
  const isAutopayActive = useAppSelector(isAutopayActiveSelector);
  return (
    <LoadingOrErrorView loadingState={fetchStatus} useLoadOnce={hasPayments}>
      {isLoading => (
        <>
          <UpcomingPaymentsCard loading={false} />
          {!hasPayments && !isLoading && (
            <Card>
              <CardRow
                label={
                  <LabelText
                    text={isAutopayActive ? copy.headerNotification.autopayOn : copy.noneScheduled}
                  />
                }
              />
            </Card>
          )}
        </>
      )}
    </LoadingOrErrorView>
  );
}
