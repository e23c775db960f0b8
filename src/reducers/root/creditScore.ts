import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {readDate} from './readDate';
import {withChanges} from './withChanges';

/** What raises or lowers the member's credit score. */
export interface CreditScoreFactor {
  /** Reports may give a code alone. */
  description: string | null;
  factorCode: string;
  factorType: 'negative' | 'positive';
}

/** The member's VantageScore credit score. The Zent programme measures one of its own (`zent.vantageScore`). */
export interface CreditScoreState {
  vantageScore: number | null;
  /** Points since the report before. */
  delta: number | null;
  /** Ready to be shown. */
  formattedNextPullDate: string | null;
  reportPullDate: Date | null;
  creditScoreFactors: CreditScoreFactor[];
}

export const creditScoreInitialState: CreditScoreState = {
  vantageScore: null,
  delta: null,
  formattedNextPullDate: null,
  reportPullDate: null,
  creditScoreFactors: [],
};

export function creditScoreReducer(
  state: CreditScoreState = creditScoreInitialState,
  {type, payload}: ReducerAction,
): CreditScoreState {
  switch (type) {
    case actionTypes.GET_CREDIT_SCORE_SUCCEEDED: {
      const report = payload?.creditScore;
      return report
        ? withChanges(state, {...report, reportPullDate: readDate(report.reportPullDate)})
        : state;
    }
    case actionTypes.GET_CREDIT_SCORE_FACTORS_SUCCEEDED:
      return withChanges(state, {creditScoreFactors: payload.creditScoreFactors});
    default:
      return state;
  }
}
