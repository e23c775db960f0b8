import {actionTypes} from '#/actions/actionTypes';
import {watchBackKey} from '../backKeySaga';
import {redirectToForcedUpdateScreenIfAppIsUnsupported} from '../forcedUpdateSaga';
import {hideKeyboard} from '../hideKeyboard';
import {watchIncomingRoutes} from '../incomingRouteSagas';
import {handleRouteChange, watchHistory} from '../routeWatcherSagas';
import {updateSavedEmailSaga} from '../savedCredentialsSagas';
import type {Watcher} from './types';

export const shellWatchers: readonly Watcher[] = [
  {types: actionTypes.SET_ROUTE, mode: 'every', task: handleRouteChange},
  {types: actionTypes.SET_ROUTE, mode: 'every', task: hideKeyboard, platform: 'phone'},
  {mode: 'always', task: watchHistory, platform: 'web'},
  {mode: 'always', task: watchIncomingRoutes, platform: 'phone'},
  {mode: 'always', task: watchBackKey, platform: 'phone'},
  {
    types: actionTypes.GET_MIN_SUPPORTED_VERSION_SUCCEEDED,
    mode: 'latest',
    task: redirectToForcedUpdateScreenIfAppIsUnsupported,
    platform: 'phone',
  },
  {types: actionTypes.UPDATE_USER_SUCCEEDED, mode: 'every', task: updateSavedEmailSaga},
];
