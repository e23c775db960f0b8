import {call, put, select} from 'typed-redux-saga';
import {activateNotificationToast, setBiometricsChoice, setRoute} from '#/actions/creators';
import {NotificationTypes} from '#/constants/notifications';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {biometricsSelector} from '#/selectors/meta';
import {locationModifierDataSelector, routerLocationSelector} from '#/selectors/router';
import {hasSessionSelector} from '#/selectors/user';
import {biometricsService} from '#/services/biometricCredentials';
import {logError} from '#/services/logger';
import {pageAskedFor} from './redirectAfterAuthSaga';

/** The store has changed already; these have the device follow, and answer whom to ask. */
export const biometricsSagas = {
  *enrollInBiometrics() {
    // The password on the device is that of its last member, whom nobody else may sign in as.
    if (yield* select(hasSessionSelector)) yield* call(storeChoice, biometricsService.enroll);
    else yield* call(restoreChoice);
    yield* call(leaveEnrolmentScreen);
  },
  *optOutOfBiometrics() {
    yield* call(storeChoice, biometricsService.optOut);
    yield* call(leaveEnrolmentScreen);
  },
  *unenrollInBiometrics() {
    yield* call(changeDevice, biometricsService.unenroll);
  },
  *clearOptOutOfBiometrics() {
    yield* call(changeDevice, biometricsService.clearOptOut);
  },
  *shouldPromptForBiometrics() {
    const {enabled, enrolled, optedOut, type} = yield* select(biometricsSelector);
    // Without a type there is nothing that the screen could ask.
    return enabled && type !== null && !enrolled && !optedOut;
  },
};

function* changeDevice(change: () => Promise<void>) {
  try {
    yield* call(change);
    return true;
  } catch (error) {
    logError(error, 'Changing the biometric sign-in');
    return false;
  }
}

/** A member who reads "off" while a finger still opens the account would be misled: what the device has kept holds. */
function* storeChoice(change: () => Promise<void>) {
  if (yield* call(changeDevice, change)) return;
  yield* put(activateNotificationToast({text: copy.genericError, type: NotificationTypes.FAILURE}));
  yield* call(restoreChoice);
}

function* restoreChoice() {
  try {
    const enrolled = yield* call(biometricsService.isEnrolled);
    const optedOut = yield* call(biometricsService.isOptedOut);
    yield* put(setBiometricsChoice({enrolled, optedOut}));
  } catch (error) {
    logError(error, 'Reading the biometric sign-in');
  }
}

/** The member may answer in the settings as well, or within a sign-in, which goes on by itself. */
function* leaveEnrolmentScreen() {
  const location = yield* select(routerLocationSelector);
  const modifiers = yield* select(locationModifierDataSelector);
  if (location !== routerPaths.biometrics || modifiers?.isPartOfSignIn) return;
  const hasSession = yield* select(hasSessionSelector);
  yield* put(setRoute(hasSession ? yield* call(pageAskedFor) : routerPaths.login));
}
