import {all, call, put, race, take} from 'typed-redux-saga';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import {createActionFromSchema, operationSchema, type RequestedOperation} from '#/actions/operationSchema';
import type {AppAction} from '#/actions/types';
import {wasRefused} from '#/services/http';

const paymentLists = ['getPayments', 'getScheduledPayments'] as const;

/** What a change may have made old that failed without an answer. */
const changedBy: {[Type in ActionType]?: readonly RequestedOperation[]} = {
  ACTIVATE_CARD_FAILED: ['card'],
  BATCH_UPDATE_AGGREGATOR_ACCOUNT_FAILED: ['fetchAccounts'],
  CANCEL_PAYMENT_FAILED: paymentLists,
  CASHBACK_REDEMPTION_FAILED: ['card', 'getCashback'],
  DELETE_BANK_ACCOUNT_FAILED: ['paymentSources'],
  DELETE_CONNECTION_FAILED: ['updateConnections'],
  POST_CONNECTION_FAILED: ['updateConnections'],
  SCHEDULE_PAYMENT_FAILED: paymentLists,
  UPDATE_AGGREGATOR_ACCOUNT_FAILED: ['fetchAccounts'],
  UPDATE_CARD_STATUS_FAILED: ['card'],
  UPDATE_INCOME_FAILED: ['getIncome'],
  UPDATE_MANUAL_PAYMENT_SOURCE_FAILED: ['paymentSources'],
  UPDATE_NOTIFICATION_PREFERENCE_FAILED: ['getNotificationPreferences'],
  UPDATE_SPENDING_PLAN_FAILED: ['getSpendingPlan'],
  UPDATE_USER_FAILED: ['getUser'],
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
