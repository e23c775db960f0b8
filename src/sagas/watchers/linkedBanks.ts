import {actionTypes} from '#/actions/actionTypes';
import {connectBankSaga} from '../connectBankSaga';
import {openLinkWidgetSaga} from '../openLinkWidgetSagas';
import {
  finalizePlaidOAuthConnection,
  forgetLinkSaga,
  forgetReturnSaga,
  initializePlaidLink,
  prepareNextAttemptSaga,
  reportReadySaga,
} from '../prepareLinkWidgetSagas';
import {updateSeveralAccountsSaga} from '../updateSeveralAccountsSaga';
import type {Watcher} from './types';

export const linkedBankWatchers: readonly Watcher[] = [
  {types: actionTypes.POST_CONNECTION, mode: 'every', task: connectBankSaga},
  {types: actionTypes.BATCH_UPDATE_AGGREGATOR_ACCOUNT, mode: 'every', task: updateSeveralAccountsSaga},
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
