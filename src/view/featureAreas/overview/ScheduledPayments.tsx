import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

/** The page of the payments to come. */
export const ScheduledPayments = () => <UpcomingPaymentsCard loading={false} />;
