import {call, cancelled, put, select} from 'typed-redux-saga';
import {activateModal, setBiometricsAuthenticationStatus, unenrollInBiometrics} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {LOGIN_CODES} from '#/constants/signIn';
import {
  biometricsAreUnrolledOrDisabledSelector,
  biometricsSelector,
  hasChosenToLogOutSelector,
  rememberedEmailSelector,
} from '#/selectors/meta';
import {loginSaga} from './loginSaga';
import {checkBiometricsSaga} from './savedCredentialsSagas';

/** Signs in with the saved credentials once the device has recognised its owner. */
export function* authenticateWithBiometricsSaga() {
  const {status} = yield* select(biometricsSelector);
  // The start begins one by itself, and a second press would ask for the finger twice.
  if (status === FETCH_STATUS.FETCHING) return;
  if (yield* select(biometricsAreUnrolledOrDisabledSelector)) {
    yield* put(activateModal({modalName: ModalName.enableBiometrics}));
    yield* setStatus(FETCH_STATUS.NOT_YET_FETCHED);
    return;
  }
  yield* setStatus(FETCH_STATUS.FETCHING);
  try {
    const isSignedIn = yield* signIn();
    yield* setStatus(isSignedIn ? FETCH_STATUS.SUCCESS : FETCH_STATUS.FAIL);
  } finally {
    // Another sign-in or a sign-out ended this one, and the form must not go on waiting for it.
    if (yield* cancelled()) yield* setStatus(FETCH_STATUS.NOT_YET_FETCHED);
  }
}

function* signIn() {
  const answer = yield* call(checkBiometricsSaga);
  if ('error' in answer) {
    if (answer.error === 'lockout') yield* put(unenrollInBiometrics());
    return false;
  }
  const shouldRememberEmail = (yield* select(rememberedEmailSelector)) !== null;
  const code = yield* loginSaga({...answer, shouldRememberEmail});
  return code === LOGIN_CODES.LOGIN_SUCCESSFUL;
}

const setStatus = (status: FETCH_STATUS) => put(setBiometricsAuthenticationStatus({status}));

/** The start offers the check by itself, but not to a member who has just chosen to sign out. */
export function* biometricsLogin() {
  const isUnavailable = yield* select(biometricsAreUnrolledOrDisabledSelector);
  if (isUnavailable || (yield* select(hasChosenToLogOutSelector))) return;
  yield* call(authenticateWithBiometricsSaga);
}
