import {keyBy} from 'es-toolkit/array';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {NotificationGroup} from '#/constants/notifications';

/** Which notices of one group the member gets, and how. */
export interface NotificationPreference {
  notificationGroup: NotificationGroup;
  email: boolean;
  push: boolean;
  canToggleEmail: boolean;
}

/** By group. A group the back-end has not described may hold only what the member has switched. */
export type NotificationPreferencesState = Record<string, Partial<NotificationPreference>>;

export const notificationPreferencesInitialState: NotificationPreferencesState = {};

export function notificationPreferencesReducer(
  state: NotificationPreferencesState = notificationPreferencesInitialState,
  {type, payload, requestValues}: ReducerAction,
): NotificationPreferencesState {
  switch (type) {
    case actionTypes.GET_NOTIFICATION_PREFERENCES_SUCCEEDED:
      return keyBy(
        payload.preferences as NotificationPreference[],
        preference => preference.notificationGroup,
      );
    case actionTypes.UPDATE_NOTIFICATION_PREFERENCE_SUCCEEDED: {
      const {active, notificationGroup, notificationMedia} = requestValues;
      return {...state, [notificationGroup]: {...state[notificationGroup], [notificationMedia]: active}};
    }
    default:
      return state;
  }
}
