import {actionTypes} from '#/actions/actionTypes';
import {doSimpleHttpCallSaga} from '../doSimpleHttpCallSaga';
import {
  forgetLinkSaga,
  openLinkWidgetSaga,
  prepareLinkWidgetSaga,
  prepareNextAttemptSaga,
} from '../linkWidgetSagas';
import {updateSeveralAccountsSaga} from '../updateSeveralAccountsSaga';
import type {Watcher} from './types';

export const linkedBankWatchers: readonly Watcher[] = [
  // Banks and accounts are read again after each change, and an older answer must not undo it.
  {types: actionTypes.FETCH_CONNECTIONS, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.FETCH_AGGREGATOR_ACCOUNTS, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.CHECK_ACCOUNTS_FOR_DEPOSITORY, mode: 'latest', task: doSimpleHttpCallSaga},
  {types: actionTypes.BATCH_UPDATE_AGGREGATOR_ACCOUNT, mode: 'every', task: updateSeveralAccountsSaga},

  {types: actionTypes.INITIALIZE_AGGREGATOR_WIDGET, mode: 'latest', task: prepareLinkWidgetSaga},
  {types: actionTypes.OPEN_AGGREGATOR_WIDGET_PRESSED, mode: 'latest', task: openLinkWidgetSaga},
  {types: actionTypes.AGGREGATOR_LOAD_TIMEOUT, mode: 'every', task: prepareNextAttemptSaga},
  {types: [actionTypes.LOGIN_SUCCEEDED, actionTypes.LOGOUT], mode: 'every', task: forgetLinkSaga},
];
