import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {
  manuallyAddedPaymentSourcesSelector,
  pendingPaymentSourcesListSelector,
} from '#/selectors/linkedAccounts';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {ManuallyAddedAccountRow} from './ManuallyAddedAccountRow';
import {PendingAccount} from './PendingAccount';

/** The payment accounts that the member typed in, those first that still wait for their check. */
export function ManuallyAddedAccounts() {
  const status = useFetchStatus('paymentSources');
  const accounts = useAppSelector(manuallyAddedPaymentSourcesSelector);
  const pendingAccounts = useAppSelector(pendingPaymentSourcesListSelector);
  const count = accounts.length + pendingAccounts.length;
  if (status === FETCH_STATUS.FETCHING) return <LoadingCard />;
  if (count === 0) {
    return status === FETCH_STATUS.FAIL ? <ErrorCard message={copy.manuallyAddedAccountsError} /> : null;
  }
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header" text={copy.manuallyAddedAccounts} />}
        padding={[2, 1.5]}
        withBorder
      />
      {pendingAccounts.map((account, index) => (
        <PendingAccount account={account} isLast={index === count - 1} key={account.id} />
      ))}
      {accounts.map((account, index) => (
        <ManuallyAddedAccountRow account={account} isLast={index === accounts.length - 1} key={account.id} />
      ))}
    </Card>
  );
}
