import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {createActionFromSchema} from '#/actions/operationSchema';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import type {RootState} from '#/reducers/root/types';
import {getOperationStatus} from '#/selectors/operations';
import {readsOfPaymentUse} from '#/selectors/paymentAccountUse';
import {useAppDispatch} from '#/view/hooks';

/** Asks once more for what could not be read at the start, and without which no account can be removed. */
export function useReadPaymentUse() {
  const dispatch = useAppDispatch();
  const {getState} = useStore<RootState>();
  useEffect(() => {
    const failed = readsOfPaymentUse.filter(
      name => getOperationStatus(getState(), name) === FETCH_STATUS.FAIL,
    );
    for (const name of failed) dispatch(createActionFromSchema(name));
  }, [dispatch, getState]);
}
