import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {NotificationTypes} from '#/constants/notifications';

export interface NotificationToast {
  text: string;
  type: NotificationTypes;
}

export interface NotificationsState {
  /** The toast being shown. */
  data: NotificationToast | null;
  /** A message for all members, such as a disturbance of the service. */
  serviceStatus: string | null;
}

export const initialNotificationsState: NotificationsState = {data: null, serviceStatus: null};

export function notificationsReducer(
  state: NotificationsState = initialNotificationsState,
  {type, payload}: ReducerAction,
): NotificationsState {
  switch (type) {
    case actionTypes.ACTIVATE_NOTIFICATION_TOAST:
      return {...state, data: payload};
    case actionTypes.DEACTIVATE_NOTIFICATION_TOAST:
      return {...state, data: null};
    case actionTypes.GET_SERVICE_STATUS_SUCCEEDED:
      return withServiceStatus(state, payload?.values?.[0]);
    default:
      return state;
  }
}

/** The status comes as a row of a table: its first cell is the state, its fourth the message. */
function withServiceStatus(state: NotificationsState, row: string[] | undefined): NotificationsState {
  if (row?.[0] !== 'ACTIVE') return state;
  return {...state, serviceStatus: row[3] ?? null};
}
