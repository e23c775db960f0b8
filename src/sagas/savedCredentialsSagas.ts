import {call, put, select} from 'typed-redux-saga';
import {clearOptOutOfBiometrics, unenrollInBiometrics} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {rememberedEmailSelector} from '#/selectors/meta';
import {biometricsService} from '#/services/biometricCredentials';
import {setRememberedEmail} from './rememberedEmailSagas';

/** Asks for the device's check of face or finger. Answers the saved credentials, or the error that ended it. */
export function* checkBiometricsSaga() {
  const answer = yield* call(biometricsService.authenticateUserWithBiometrics, copy.biometrics.prompt);
  analyticsEvents.BIOMETRICS_LOGIN.record(
    'error' in answer ? {error: answer.error, result: 'error'} : {result: 'success'},
  );
  return answer;
}

/**
 * Keeps what a member has just signed in with, for the next biometric sign-in. On a phone that another member used
 * before, the new one is asked anew whether to have it: otherwise the other one's finger would open this account.
 */
export function* saveCredentialsSaga(email: string, password: string) {
  if (yield* call(biometricsService.isSavedForAnother, email)) {
    yield* put(unenrollInBiometrics());
    yield* put(clearOptOutOfBiometrics());
  }
  yield* call(biometricsService.storeCredentials, email, password);
}

/** After a change of the e-mail address, the old one would sign nobody in. */
export function* updateSavedEmailSaga({requestValues}: AppAction) {
  const entered: unknown = requestValues?.values?.email;
  const email = typeof entered === 'string' && entered.trim();
  if (!email) return;
  if ((yield* select(rememberedEmailSelector)) !== null) yield* call(setRememberedEmail, email);
  yield* call(biometricsService.updateCredentials, {email});
}
