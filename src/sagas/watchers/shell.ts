import {actionTypes} from '#/actions/actionTypes';
import {handleRouteChange} from '../routeWatcherSagas';
import {updateSavedEmailSaga} from '../savedCredentialsSagas';
import type {Watcher} from './types';

export const shellWatchers: readonly Watcher[] = [
  {types: actionTypes.SET_ROUTE, mode: 'every', task: handleRouteChange},
  {
    types: actionTypes.UPDATE_USER_SUCCEEDED,
    mode: 'every',
    task: updateSavedEmailSaga,
    // A new address signs the member out.
    outlivesSession: true,
  },
];
