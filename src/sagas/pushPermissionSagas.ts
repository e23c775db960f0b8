import {Platform} from 'react-native';
import {call, put, select} from 'typed-redux-saga';
import {activateModal} from '#/actions/creators';
import {addPushToken} from '#/api/member';
import {ModalName} from '#/constants/modalNames';
import {PUSH_PERMISSIONS_MODAL_STATE} from '#/constants/notifications';
import {isUserOnboardedSelector} from '#/selectors/user';
import {logError} from '#/services/logger';
import {pushNotifications} from '#/services/pushNotifications';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {awaitOperations} from './awaitOperations';
import {spawnInSession} from './session';
import {waitForFreePage} from './waitForFreePage';

const {HAS_SEEN_PUSH_PERMISSIONS_MODAL_STORAGE_KEY: ANSWER_KEY} = storageKeys;

/** Android asks since its version 13. Before that, notices are allowed unless the member forbids them. */
const isPermissionAskedFor = () => Platform.OS === 'ios' || Number(Platform.Version) >= 33;

/**
 * After a sign-in: registers a device that allows notices, or offers them to an onboarded member. The offer itself
 * notes that it was seen, and then comes no more. It takes its turn among the other notices.
 */
export function* requestPushPermissions() {
  if (!isPermissionAskedFor() || (yield* call(pushNotifications.isPermissionGranted))) {
    yield* call(storePushPermissions);
    return;
  }
  const isUserLoaded = yield* awaitOperations(['getUser']);
  if (!isUserLoaded || !(yield* select(isUserOnboardedSelector))) return;
  if (yield* call(AsyncStorage.get, ANSWER_KEY)) return;
  yield* call(waitForFreePage);
  yield* put(activateModal({modalName: ModalName.requestPushPermisions}));
}

export function* handlePushOptInSaga() {
  if (!(yield* call(pushNotifications.requestPermission))) return;
  yield* call(AsyncStorage.set, ANSWER_KEY, PUSH_PERMISSIONS_MODAL_STATE.OPTED_IN);
  yield* spawnInSession(storePushPermissions);
}

export function* handlePushOptOutSaga() {
  yield* call(AsyncStorage.set, ANSWER_KEY, PUSH_PERMISSIONS_MODAL_STATE.OPTED_OUT);
}

/** Tells the back-end under which address this device gets its notices. */
function* storePushPermissions() {
  if (!pushNotifications.isAvailable) return;
  try {
    const expoPushToken = yield* call(pushNotifications.getToken);
    yield* call(addPushToken, {expoPushToken});
  } catch (error) {
    logError(error, 'Failed to store push token');
  }
}
