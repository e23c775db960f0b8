import {useEffect} from 'react';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {enrolledInTovra2Selector, isOverdueSelector} from '#/selectors/card';
import {
  balanceSelector,
  fetchCashbackStatusSelector,
  pendingEarningsSelector,
  totalEarningsSelector,
} from '#/selectors/cashback';
import {canRedeemCashbackSelector, currentLedgerBalanceSelector} from '#/selectors/cashbackRedemption';
import {logError} from '#/services/logger';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {Notification} from '#/view/components/notices/Notification';
import {useAppSelector} from '#/view/hooks/store';
import {CashbackRewardsCard} from './cashback/CashbackRewardsCard';
import {CashbackSummaryCard} from './cashback/CashbackSummaryCard';
import {OverdueNotification} from './OverdueNotification';

/** The member's cash back, or an apology for all of it. */
export function PerksBody({loading}: {loading: boolean}) {
  const hasFailed = useAppSelector(fetchCashbackStatusSelector) === FETCH_STATUSES.error;
  return hasFailed ? (
    <CashbackFailure />
  ) : (
    <ErrorBoundary context="Perks page failed to render due to: ">
      <Cashback loading={loading} />
    </ErrorBoundary>
  );
}

function CashbackFailure() {
  useEffect(() => logError('Perks page failed to render.'), []);
  return <ErrorCard />;
}

function Cashback({loading}: {loading: boolean}) {
  const balance = useAppSelector(balanceSelector);
  const canRedeemCashback = useAppSelector(canRedeemCashbackSelector);
  const currentLedgerBalance = useAppSelector(currentLedgerBalanceSelector);
  const isInTovra2 = useAppSelector(enrolledInTovra2Selector);
  const isOverdue = useAppSelector(isOverdueSelector);
  const lifetimeCashback = useAppSelector(totalEarningsSelector);
  const pendingCashback = useAppSelector(pendingEarningsSelector);
  return (
    <>
      {!loading && <OverdueNotification overdue={Boolean(isOverdue)} />}
      {isInTovra2 && lifetimeCashback === 0 && (
        <Notification
          innerText={copy.perks.cashback.new.notification}
          notificationStyle="green"
          testID="newUserNotification"
        />
      )}
      {(loading || balance !== null) && (
        <CashbackSummaryCard
          balance={balance ?? 0}
          canRedeemCashback={canRedeemCashback}
          currentLedgerBalance={currentLedgerBalance}
          lifetimeCashback={lifetimeCashback ?? 0}
          loading={loading}
          pendingCashback={pendingCashback}
        />
      )}
      {isInTovra2 && <CashbackRewardsCard loading={loading} />}
    </>
  );
}
