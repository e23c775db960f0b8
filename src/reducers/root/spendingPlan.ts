import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** The member's monthly spending limit. The amount is kept while the plan is off. */
export interface SpendingPlanState {
  /** Dollars a month. */
  amount: number | null;
  isEnabled: boolean;
}

export const spendingPlanInitialState: SpendingPlanState = {amount: null, isEnabled: false};

export function spendingPlanReducer(
  state: SpendingPlanState = spendingPlanInitialState,
  {type, payload}: ReducerAction,
): SpendingPlanState {
  switch (type) {
    case actionTypes.GET_SPENDING_PLAN_SUCCEEDED:
    case actionTypes.UPDATE_SPENDING_PLAN_SUCCEEDED:
      return withChanges(state, {amount: payload.amount ?? null, isEnabled: payload.isEnabled ?? false});
    default:
      return state;
  }
}
