import {Platform} from 'react-native';
import {put, select} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {unenrollInBiometrics} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {LOGIN_CODES} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {biometricsSelector} from '#/selectors/meta';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logError} from '#/services/logger';
import {withoutQuery} from '#/services/urls';

/** Tells the store, and by its code the caller, why a sign-in failed. */
export function* handleLoginError(problem: unknown) {
  const {body, status, url} = (problem ?? {}) as HttpFailure;
  const hasMoreAttempts: boolean | undefined = body?.hasMoreAttempts;
  const mustResetPassword: boolean = body?.mustResetPassword ?? false;
  analyticsEvents.LOGIN_FAILED.record({
    error: body?.error,
    hasMoreAttempts,
    mustResetPassword,
    status,
    url: url && withoutQuery(url),
  });

  const isEnrolled = Platform.OS !== 'web' && (yield* select(biometricsSelector)).enrolled;
  // The saved password would only use up attempts.
  if (isRefusal(status) && mustResetPassword && isEnrolled) yield* put(unenrollInBiometrics());

  const code = codeOf({body, status}, mustResetPassword);
  const errorMessage = copy.login.loginCodeToErrorMessage[code];
  yield* put({type: actionTypes.LOGIN_FAILED, errorMessage, hasMoreAttempts, mustResetPassword});
  // What is no answer of the back-end's is a fault of ours.
  if (status === HTTPStatusCode.BAD_REQUEST || problem instanceof Error) {
    logError(problem, 'Unknown login error');
  }
  return code;
}

const isRefusal = (status: number | undefined) =>
  status === HTTPStatusCode.UNAUTHORIZED || status === HTTPStatusCode.FORBIDDEN;

function codeOf({body, status}: HttpFailure, mustResetPassword: boolean): LOGIN_CODES {
  if (isRefusal(status) && String(body?.error).includes('Access forbidden')) {
    return LOGIN_CODES.ERROR_USER_ON_BLOCKLIST;
  }
  if (mustResetPassword) return LOGIN_CODES.ERROR_MUST_RESET_PASSWORD;
  if (isRefusal(status)) return LOGIN_CODES.ERROR_INCORRECT_PASSWORD;
  return status === HTTPStatusCode.BAD_REQUEST
    ? LOGIN_CODES.ERROR_UNKNOWN
    : LOGIN_CODES.ERROR_PROBLEM_PROCESSING;
}
