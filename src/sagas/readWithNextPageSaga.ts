import {all, call, put, race, take} from 'typed-redux-saga';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import {createActionFromSchema, operationSchema, type RequestedOperation} from '#/actions/operationSchema';
import type {AppAction} from '#/actions/types';
import {wasRefused} from '#/services/http';

const {CANCEL_PAYMENT_FAILED, CASHBACK_REDEMPTION_FAILED, SCHEDULE_PAYMENT_FAILED} = actionTypes;
const paymentLists = ['getPayments', 'getScheduledPayments'] as const;

/** What a change may have made old that failed without an answer. */
const changedBy: {[Type in ActionType]?: readonly RequestedOperation[]} = {
  [CANCEL_PAYMENT_FAILED]: paymentLists,
  [CASHBACK_REDEMPTION_FAILED]: ['card', 'getCashback'],
  [SCHEDULE_PAYMENT_FAILED]: paymentLists,
};

export const failuresWithUnknownOutcome = Object.keys(changedBy) as ActionType[];

/** What nobody could read since is asked for as the next page opens, which then waits for it. */
export function* readWithNextPageSaga({payload, type}: AppAction) {
  if (wasRefused(payload)) return;
  yield* all((changedBy[type] ?? []).map(name => call(readWithNextPage, name)));
}

function* readWithNextPage(name: RequestedOperation) {
  const {isPageOpened} = yield* race({
    isPageOpened: take(actionTypes.SET_ROUTE),
    isRead: take(operationSchema[name].successActionType),
  });
  if (isPageOpened) yield* put(createActionFromSchema(name));
}
