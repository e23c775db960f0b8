import {call, delay, put, race} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import type {PayloadAction} from '#/actions/types';
import {getCreditLineUpgrade} from '#/api/credit';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {type HttpFailure, wasRefused} from '#/services/http';
import {logError} from '#/services/logger';

const POLL_PERIOD_MS = 1000;
const TIME_LIMIT_MS = 120_000;

const finalStatuses: readonly (CreditLineUpgradeStatus | undefined)[] = [
  CreditLineUpgradeStatus.COMPLETE,
  CreditLineUpgradeStatus.TECHNICAL_ISSUES,
];

/** Follows the decision on a higher credit line until it has fallen, for two minutes at most. */
export function* handleEvaluationStartSuccess() {
  yield* race([call(pollDecision), delay(TIME_LIMIT_MS)]);
}

/** Where only the answer got lost, the decision is under way all the same. */
export function* handleEvaluationStartFailure({payload}: PayloadAction<HttpFailure>) {
  if (wasRefused(payload)) return;
  try {
    const {offer} = (yield* call(getCreditLineUpgrade)) ?? {};
    if (offer?.status !== CreditLineUpgradeStatus.NOT_STARTED) yield* call(handleEvaluationStartSuccess);
  } catch {
    // The connection is still gone. The member starts again.
  }
}

function* pollDecision() {
  try {
    for (;;) {
      const answer = yield* call(getCreditLineUpgrade);
      if (answer) yield* put({type: actionTypes.GET_CREDIT_LINE_UPGRADE_SUCCEEDED, payload: answer});
      if (finalStatuses.includes(answer?.offer?.status)) return;
      yield* delay(POLL_PERIOD_MS);
    }
  } catch (error) {
    logError(error, 'Line upgrade decision watch failed');
  }
}
