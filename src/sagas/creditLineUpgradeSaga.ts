import {call, delay, put, race, take} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {getCreditLineUpgrade} from '#/api/credit';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {logError} from '#/services/logger';

const POLL_PERIOD_MS = 1000;
const TIME_LIMIT_MS = 120_000;

const finalStatuses: readonly (CreditLineUpgradeStatus | undefined)[] = [
  CreditLineUpgradeStatus.COMPLETE,
  CreditLineUpgradeStatus.TECHNICAL_ISSUES,
];

/** Follows the decision on a higher credit line until it has fallen, for two minutes at most. */
export function* handleEvaluationStartSuccess() {
  yield* race({
    decision: call(pollDecision),
    timeLimit: delay(TIME_LIMIT_MS),
    signOut: take(actionTypes.LOGOUT),
  });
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
