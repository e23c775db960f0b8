import {actionTypes} from '#/actions/actionTypes';
import {authenticateWithBiometricsSaga} from '../../authenticateWithBiometricsSaga';
import {watchBackKey} from '../../backKeySaga';
import {biometricsSagas} from '../../biometricsSagas';
import {redirectToForcedUpdateScreenIfAppIsUnsupported} from '../../forcedUpdateSaga';
import {hideKeyboard} from '../../hideKeyboard';
import {watchIncomingRoutes} from '../../incomingRouteSagas';
import {handlePushOptInSaga, handlePushOptOutSaga} from '../../pushPermissionSagas';
import {keepSessionTime} from '../../sessionTimeSaga';
import type {Watcher} from '../types';

const {clearOptOutOfBiometrics, enrollInBiometrics, optOutOfBiometrics, unenrollInBiometrics} =
  biometricsSagas;

/** What only phones have. */
export const platformWatchers: readonly Watcher[] = [
  {mode: 'always', task: watchIncomingRoutes},
  {mode: 'always', task: watchBackKey},
  {types: actionTypes.SET_ROUTE, mode: 'every', task: hideKeyboard},
  {
    types: [actionTypes.AUTH_TOKEN_VALIDATED, actionTypes.LOGIN_SUCCEEDED],
    mode: 'latest',
    task: keepSessionTime,
  },
  {
    types: actionTypes.GET_MIN_SUPPORTED_VERSION_SUCCEEDED,
    mode: 'latest',
    task: redirectToForcedUpdateScreenIfAppIsUnsupported,
  },

  {types: actionTypes.ENROLL_IN_BIOMETRICS, mode: 'every', task: enrollInBiometrics},
  {types: actionTypes.UNENROLL_IN_BIOMETRICS, mode: 'every', task: unenrollInBiometrics},
  {types: actionTypes.OPT_OUT_OF_BIOMETRICS, mode: 'every', task: optOutOfBiometrics},
  {types: actionTypes.CLEAR_OPT_OUT_OF_BIOMETRICS, mode: 'every', task: clearOptOutOfBiometrics},
  {
    types: actionTypes.AUTHENTICATE_WITH_BIOMETRICS,
    mode: 'every',
    task: authenticateWithBiometricsSaga,
    outlivesSession: true,
  },

  {types: actionTypes.USER_OPTED_IN_TO_PUSH, mode: 'every', task: handlePushOptInSaga},
  {types: actionTypes.USER_OPTED_OUT_OF_PUSH, mode: 'every', task: handlePushOptOutSaga},
];
