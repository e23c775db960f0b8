import {View} from 'react-native';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {accountsAndConnectionsFetchStatusSelector, isAggregatorBusySelector} from '#/selectors/institutions';
import {accountsWithoutTovraSelector, isLoadingAccountsSelector} from '#/selectors/linkedAccounts';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {useAppSelector} from '#/view/hooks/store';
import {AddAccounts} from './AddAccounts';
import {AddMoreAccounts} from './AddMoreAccounts';
import {Failure} from './Failure';
import {Success} from './Success';

/** The page on which linked bank accounts bring the member a higher credit limit. */
export function CreditLimitIncrease() {
  const accounts = useAppSelector(accountsWithoutTovraSelector);
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const isBusy = useAppSelector(isAggregatorBusySelector);
  // Whoever has linked a bank is not to be asked for one.
  const isUnknown = useAppSelector(isLoadingAccountsSelector) && accounts.length === 0;
  const hasFailed = useAppSelector(accountsAndConnectionsFetchStatusSelector) === FETCH_STATUSES.error;

  if (hasFailed) return <ErrorCard />;
  if (upgrade?.status === CreditLineUpgradeStatus.COMPLETE && upgrade.upgradedLimit) {
    return <Success upgrade={upgrade} />;
  }
  if (upgrade?.status === CreditLineUpgradeStatus.TECHNICAL_ISSUES) return <Failure />;
  return (
    <View testID="limitIncreaseScreen">
      {isBusy || isUnknown ? (
        <LoadingCard />
      ) : accounts.length > 0 ? (
        <AddMoreAccounts accounts={accounts} />
      ) : (
        <AddAccounts />
      )}
    </View>
  );
}
