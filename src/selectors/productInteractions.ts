import {FETCH_STATUS} from '#/constants/fetchStatus';
import type {ProductInteractionName, ProductInteractionType} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {getOperationStatus} from './operations';

/** Without this knowledge, what the member has put away would come again. It then waits for the next visit. */
export const areProductInteractionsKnownSelector = (state: RootState) =>
  getOperationStatus(state, 'getProductInteractions') === FETCH_STATUS.SUCCESS;

/** Each of these makes a selector for the event of that name. */
export const productInteractionSelector = (name: ProductInteractionName) => (state: RootState) =>
  state.productInteractions[name];

export const productInteractionHasTypeSelector =
  (name: ProductInteractionName, type: ProductInteractionType) => (state: RootState) =>
    state.productInteractions[name]?.lastInteractionType === type;

/** Whether the member is known to lack it, so that what shows only once may show. */
export const isInteractionDueSelector = (name: ProductInteractionName, type: ProductInteractionType) => {
  const hasType = productInteractionHasTypeSelector(name, type);
  return (state: RootState) => areProductInteractionsKnownSelector(state) && !hasType(state);
};

export const productInteractionLastInteractionDateSelector =
  (name: ProductInteractionName) => (state: RootState) =>
    state.productInteractions[name]?.lastInteractionDate ?? null;
