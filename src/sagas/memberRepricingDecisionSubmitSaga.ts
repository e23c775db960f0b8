import {call, put} from 'typed-redux-saga';
import {getMemberRepricingDecision} from '#/actions/requests';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {updateMemberRepricingDecision} from '#/api/card';

/** Sends what the member has decided on the new terms, and reads what the back-end makes of it. */
export function* memberRepricingDecisionSubmitSaga({payload}: PayloadAction<HttpCallPayload>) {
  yield* call(updateMemberRepricingDecision, payload.values as object);
  yield* put(getMemberRepricingDecision());
}
