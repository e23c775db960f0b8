import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {createActionFromSchema} from '#/actions/operationSchema';
import {updateConnections} from '#/actions/requests';
import {FETCH_STATUS, FETCH_STATUSES} from '#/constants/fetchStatus';
import type {RootState} from '#/reducers/root/types';
import {accountsAndConnectionsFetchStatusSelector} from '#/selectors/institutions';
import {getOperationStatus} from '#/selectors/operations';
import {readsOfPaymentUse} from '#/selectors/paymentAccountUse';
import {useAppDispatch} from '#/view/hooks';

/** Whoever comes to the page again has what could not be read asked for once more. */
export function useReadAgain() {
  const dispatch = useAppDispatch();
  const {getState} = useStore<RootState>();
  useEffect(() => {
    const state = getState();
    // The accounts are read after their banks.
    if (accountsAndConnectionsFetchStatusSelector(state) === FETCH_STATUSES.error)
      dispatch(updateConnections());
    const failed = readsOfPaymentUse.filter(name => getOperationStatus(state, name) === FETCH_STATUS.FAIL);
    for (const name of failed) dispatch(createActionFromSchema(name));
  }, [dispatch, getState]);
}
