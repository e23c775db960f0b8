import {FETCH_STATUS} from '#/constants/fetchStatus';
import {everyOperationAt, initialEachBoundaryOperationState} from './boundaryOperations';

/** Every operation done: what the stores of the component catalogue start from. */
export const allSuccessBoundaryOperationsState = everyOperationAt({
  ...initialEachBoundaryOperationState,
  status: FETCH_STATUS.SUCCESS,
});
