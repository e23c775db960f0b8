import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** The income and housing cost the member has stated. */
export interface IncomeState {
  /** Dollars a year. */
  annualIncome: number | null;
  /** Such as "EMPLOYED". */
  employmentStatus: string | null;
  /** Dollars a month. */
  housingCost: number | null;
  /** The back-end wants the figures stated again. */
  shouldUpdate: boolean;
}

export const incomeInitialState: IncomeState = {
  annualIncome: null,
  employmentStatus: null,
  housingCost: null,
  shouldUpdate: false,
};

export function incomeReducer(
  state: IncomeState = incomeInitialState,
  {type, payload}: ReducerAction,
): IncomeState {
  return type === actionTypes.GET_INCOME_SUCCEEDED ? withChanges(state, payload) : state;
}
