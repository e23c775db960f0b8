import {useEffect} from 'react';
import {updateConnections} from '#/actions/requests';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import type {RootState} from '#/reducers/root/types';
import {accountsAndConnectionsFetchStatusSelector} from '#/selectors/institutions';
import {readsOfPaymentUse} from '#/selectors/paymentAccountUse';
import {useAppDispatch} from '#/view/hooks';
import {useStore} from '#/view/hooks/reactRedux';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';

/** Whoever comes to the page, or to a sheet of it, has what could not be read asked for once more. */
export function useReadAgain() {
  const dispatch = useAppDispatch();
  const {getState} = useStore<RootState>();
  useReadFailedAgain(readsOfPaymentUse);
  useEffect(() => {
    // The accounts are read after their banks.
    if (accountsAndConnectionsFetchStatusSelector(getState()) === FETCH_STATUSES.error)
      dispatch(updateConnections());
  }, [dispatch, getState]);
}
