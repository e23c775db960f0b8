import {LoadingOrErrorView} from '#/view/components/atoms/LoadingOrErrorView';
import {useFetchStatus} from '#/view/hooks';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

/** The page of the payments to come. */
export const ScheduledPayments = () => (
  <LoadingOrErrorView loadingState={useFetchStatus('getScheduledPayments')} useLoadOnce>
    {() => <UpcomingPaymentsCard loading={false} />}
  </LoadingOrErrorView>
);
