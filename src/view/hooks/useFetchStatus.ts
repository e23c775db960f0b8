import type {OperationName} from '#/actions/operationSchema';
import {getOperationStatus} from '#/selectors/operations';
import {useAppSelector} from './store';

/** The progress of a back-end operation. */
export const useFetchStatus = (name: OperationName) =>
  useAppSelector(state => getOperationStatus(state, name));
