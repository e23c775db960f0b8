import {call} from 'typed-redux-saga';
import type {HttpCallPayload, PayloadAction} from '#/actions/types';
import {
  getNotificationPreferences,
  type NotificationPreferenceUpdate,
  updateNotificationPreference,
} from '#/api/member';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** Has the member get the notices of one group, or no longer. */
export function* updateNotificationPreferenceSaga({payload}: PayloadAction<HttpCallPayload>) {
  yield* call(doSimpleHttpCallSaga, {payload: {...payload, requestMethod: updateOrFindUpdated}});
}

/** The answer may get lost after the change was made. The switch must then show it rather than a failure. */
async function updateOrFindUpdated(update: NotificationPreferenceUpdate) {
  try {
    await updateNotificationPreference(update);
  } catch (error) {
    if (!(await isStored(update))) throw error;
  }
}

async function isStored({active, notificationGroup, notificationMedia}: NotificationPreferenceUpdate) {
  try {
    const {preferences} = await getNotificationPreferences();
    const stored = preferences.find(preference => preference.notificationGroup === notificationGroup);
    return stored?.[notificationMedia] === active;
  } catch {
    return false;
  }
}
