import {StyleSheet, View} from 'react-native';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {accountsAndConnectionsFetchStatusSelector, isAggregatorBusySelector} from '#/selectors/institutions';
import {isLoadingAccountsSelector, linkedAccountsSelector} from '#/selectors/linkedAccounts';
import {isOperationInFlightSelector} from '#/selectors/operations';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {isZentDecidedSelector} from '#/selectors/zent';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {LoadingSkeleton} from '#/view/components/loading/LoadingSkeleton';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {ZentUpgradeWidget} from '#/view/components/widgets/ZentUpgradeWidget';
import {useAppSelector} from '#/view/hooks/store';
import {AccountConnectionManagement} from './AccountConnectionManagement';
import {AssetsAndDebt} from './AssetsAndDebt';
import {CreditLineUpgradeWidget} from './CreditLineUpgradeWidget';
import {Summary} from './Summary';

/** The Accounts tab: what the member has and owes at all linked banks. */
export function Accounts() {
  const accounts = useAppSelector(linkedAccountsSelector);
  const hasFailed = useAppSelector(accountsAndConnectionsFetchStatusSelector) === FETCH_STATUSES.error;
  const isBusy = useAppSelector(isAggregatorBusySelector);
  const isDecided = useAppSelector(isDecidedSelector);
  const isUpgradeOffered =
    useAppSelector(creditLineUpgradeSelector)?.status === CreditLineUpgradeStatus.NOT_STARTED;
  if (hasFailed) return <ErrorCard />;
  if (isBusy) return <LoadingCard />;
  if (!isDecided) return <LoadingSkeleton />;
  return (
    <View style={styles.page} testID="accountsScreen">
      <CreditLineUpgradeWidget trackingLocation={TRACKING_LOCATION} />
      <ZentUpgradeWidget
        subtitle={copy.accounts.zentUpgradeLink}
        title={isUpgradeOffered ? copy.accounts.zentUpgradeText : copy.accounts.zentUpgradeTextBankLinked}
        trackingLocation={TRACKING_LOCATION}
      />
      <Summary accounts={accounts} />
      <AssetsAndDebt accounts={accounts} trackingLocation={TRACKING_LOCATION} />
      <AccountConnectionManagement trackingLocation={TRACKING_LOCATION} />
      <FeedbackWidget
        source={AppFeedbackSource.LINKED_ACCOUNTS}
        subtitle={copy.accounts.feedback}
        title={copy.accounts.feedbackModalTitle}
        trackingLocation="feedback-widget-linked-accounts"
      />
    </View>
  );
}

/**
 * False while the offers that head the page may still come: they would push the accounts from under the finger. The
 * accounts themselves, which are read last, wait for nothing.
 */
const isDecidedSelector = (state: RootState) =>
  !isLoadingAccountsSelector(state) ||
  (isZentDecidedSelector(state) && !isOperationInFlightSelector(state, 'getCreditLineUpgrade'));

const TRACKING_LOCATION = 'accounts';
const styles = StyleSheet.create({page: {width: '100%'}});
