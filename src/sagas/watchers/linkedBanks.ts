import {actionTypes} from '#/actions/actionTypes';
import {connectBankSaga} from '../connectBankSaga';
import {doSimpleHttpCallSaga} from '../doSimpleHttpCallSaga';
import {openLinkWidgetSaga} from '../openLinkWidgetSagas';
import {
  finalizePlaidOAuthConnection,
  forgetLinkSaga,
  forgetReturnSaga,
  initializePlaidLink,
  prepareNextAttemptSaga,
  reportReadySaga,
} from '../prepareLinkWidgetSagas';
import {readQuietly} from '../readQuietly';
import {refreshLinkedAccountsSaga} from '../refreshLinkedAccountsSaga';
import {updateSeveralAccountsSaga} from '../updateSeveralAccountsSaga';
import type {Watcher} from './types';

/** Requests that are not simply made: the table of the others leaves them out. */
export const linkedBankRequestWatchers: readonly Watcher[] = [
  // Banks and accounts are read again after each change, and an older answer must not undo it.
  {types: actionTypes.FETCH_CONNECTIONS, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.FETCH_AGGREGATOR_ACCOUNTS, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.CHECK_ACCOUNTS_FOR_DEPOSITORY, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.POST_CONNECTION, mode: 'every', task: connectBankSaga},
  {types: actionTypes.BATCH_UPDATE_AGGREGATOR_ACCOUNT, mode: 'every', task: updateSeveralAccountsSaga},
];

export const linkedBankWatchers: readonly Watcher[] = [
  ...linkedBankRequestWatchers,
  {
    types: [actionTypes.FETCH_CONNECTIONS_SUCCEEDED, actionTypes.POST_CONNECTION_SUCCEEDED],
    mode: 'every',
    task: refreshLinkedAccountsSaga,
  },
  {
    types: [
      actionTypes.BATCH_UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED,
      actionTypes.DELETE_CONNECTION_SUCCEEDED,
      actionTypes.FETCH_CONNECTIONS_SUCCEEDED,
      actionTypes.POST_CONNECTION_SUCCEEDED,
      actionTypes.UPDATE_AGGREGATOR_ACCOUNT_SUCCEEDED,
    ],
    mode: 'latest',
    task: () => readQuietly('paymentSources'),
  },

  {
    // The flags only tell that the session has begun. Without them, too, a bank's own sign-in has to be finished.
    types: [actionTypes.GET_FEATURE_FLAGS_SUCCEEDED, actionTypes.GET_FEATURE_FLAGS_FAILED],
    mode: 'every',
    task: initializePlaidLink,
  },
  {types: actionTypes.INITIALIZE_AGGREGATOR_WIDGET, mode: 'every', task: reportReadySaga},
  {types: actionTypes.SET_AGGREGATOR_READINESS_STATUS, mode: 'every', task: finalizePlaidOAuthConnection},
  {types: actionTypes.OPEN_AGGREGATOR_WIDGET_PRESSED, mode: 'latest', task: openLinkWidgetSaga},
  {types: actionTypes.AGGREGATOR_LOAD_TIMEOUT, mode: 'every', task: prepareNextAttemptSaga},
  {
    types: [actionTypes.LOGIN_SUCCEEDED, actionTypes.LOGOUT],
    mode: 'every',
    task: forgetLinkSaga,
    outlivesSession: true,
  },
  {types: actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED, mode: 'every', task: forgetReturnSaga},
];
