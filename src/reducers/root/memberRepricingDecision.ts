import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** A change of the card's terms, tried out in numbered test cells, and what the member chose. */
export interface MemberRepricingDecisionState {
  /** Null until the member has chosen; "close_account", or the name of the conversion taken. */
  decision: string | null;
  periodStartDate: string | null;
  periodEndDate: string | null;
  /** Null when the member takes no part. */
  testCell: number | null;
  isPendingClosureForChangeInTerms: boolean | null;
  isClt: boolean | null;
  isFullRollout: boolean | null;
  /** Address of the change-in-terms notice. */
  linkToCit?: string;
  /** Address of the new cardholder agreement. */
  linkToCha?: string;
}

export const memberRepricingDecisionInitialState: MemberRepricingDecisionState = {
  decision: null,
  periodStartDate: null,
  periodEndDate: null,
  testCell: null,
  isPendingClosureForChangeInTerms: null,
  isClt: null,
  isFullRollout: null,
};

export function memberRepricingDecisionReducer(
  state: MemberRepricingDecisionState = memberRepricingDecisionInitialState,
  {type, payload}: ReducerAction,
): MemberRepricingDecisionState {
  return type === actionTypes.GET_MEMBER_REPRICING_DECISION_SUCCEEDED ? withChanges(state, payload) : state;
}
