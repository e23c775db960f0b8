import {put, select} from 'typed-redux-saga';
import {type ActionType, actionTypes} from '#/actions/actionTypes';
import {createActionFromSchema, type RequestedOperation} from '#/actions/operationSchema';
import type {AppAction} from '#/actions/types';
import {isOperationInFlightSelectorV2} from '#/selectors/operations';

/** What each change changes. */
const changed: {[Type in ActionType]?: RequestedOperation} = {
  ACTIVATE_CARD_SUCCEEDED: 'card',
  DISABLE_AUTOPAY_SUCCEEDED: 'autopaySettings',
  SAVE_AUTOPAY_SETTINGS_SUCCEEDED: 'autopaySettings',
  UPDATE_CARD_STATUS_SUCCEEDED: 'card',
};

export const changesOfRecords = Object.keys(changed) as ActionType[];

/** The requests for these records. Of several only the newest is answered. */
export const recordRequests: readonly ActionType[] = [
  actionTypes.GET_AUTOPAY_SETTINGS_REQUESTED,
  actionTypes.GET_CARD,
];

/** What is being read during its change may come as it was before: a frozen card would show as open. */
export function* readAgainSaga({type}: AppAction) {
  const name = changed[type];
  if (name && (yield* select(isOperationInFlightSelectorV2(name)))) yield* put(createActionFromSchema(name));
}
