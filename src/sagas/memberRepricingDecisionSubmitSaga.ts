import {call, put} from 'typed-redux-saga';
import {getMemberRepricingDecision} from '#/actions/requests';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** Sends what the member has decided on the new terms, and reads what the back-end makes of it. */
export function* memberRepricingDecisionSubmitSaga({payload}: PayloadAction<HttpCallPayload>) {
  yield* call(doSimpleHttpCallSaga, {payload});
  yield* put(getMemberRepricingDecision());
}
