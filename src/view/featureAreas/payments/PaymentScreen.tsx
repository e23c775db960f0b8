import {FETCH_STATUS, FETCH_STATUSES} from '#/constants/fetchStatus';
import {accountDataFetchStatusSelector, accountDataReads} from '#/selectors/accountData';
import {accountsAndConnectionsFetchStatusSelector, isAggregatorBusySelector} from '#/selectors/institutions';
import {LoadingCard} from '#/view/components/atoms/LoadingCard';
import {LoadingOrErrorView} from '#/view/components/atoms/LoadingOrErrorView';
import {useAppSelector, useFetchStatus} from '#/view/hooks';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {PaymentScheduler} from './PaymentScheduler';

/** The payments tab. It waits for all that an amount, a day or an account depends on. */
export function PaymentScreen() {
  useReadFailedAgain(accountDataReads);
  const accountData = useAppSelector(accountDataFetchStatusSelector);
  const isListPending = useFetchStatus('getScheduledPayments') === FETCH_STATUS.FETCHING;
  const linkedAccounts = useAppSelector(accountsAndConnectionsFetchStatusSelector);
  const isBankPending =
    useAppSelector(isAggregatorBusySelector) || linkedAccounts === FETCH_STATUSES.fetching;
  return (
    <LoadingOrErrorView loadingState={accountData}>
      {isLoading =>
        !isLoading && (isListPending || isBankPending ? <LoadingCard height={300} /> : <PaymentScheduler />)
      }
    </LoadingOrErrorView>
  );
}
