import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';

/** Whether the AutoPay message of the home screen shows in full. */
export interface MetaAutoPayStatusState {
  isMessageExpanded: boolean;
}

const initialMetaAutoPayStatusState: MetaAutoPayStatusState = {isMessageExpanded: true};

export function autoPayStatusReducer(
  state: MetaAutoPayStatusState = initialMetaAutoPayStatusState,
  {type}: ReducerAction,
): MetaAutoPayStatusState {
  return type === actionTypes.TOGGLE_AUTO_PAY_STATUS_MESSAGE_IS_EXPANDED
    ? {isMessageExpanded: !state.isMessageExpanded}
    : state;
}
