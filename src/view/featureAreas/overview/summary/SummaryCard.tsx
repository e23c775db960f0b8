import {Card} from '#/view/components/rows/Card';
import {AutoPayStatus} from '../autoPay/AutoPayStatus';
import {CurrentBalanceSection} from './CurrentBalanceSection';
import {SpendingSummarySection} from './SpendingSummarySection';

/** The account at a glance. */
export const SummaryCard = ({loading}: {loading: boolean}) => (
  <Card>
    <CurrentBalanceSection loading={loading} />
    <SpendingSummarySection loading={loading} />
    <AutoPayStatus loading={loading} />
  </Card>
);
