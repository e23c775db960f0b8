import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';

/** Names of the modals that were dismissed in this run, in that order. They are not offered again. */
export type DismissedModalsState = readonly string[];

const initialDismissedModalsState: DismissedModalsState = [];

export function dismissedModalsReducer(
  state: DismissedModalsState = initialDismissedModalsState,
  {type, modalName}: ReducerAction,
): DismissedModalsState {
  return type === actionTypes.DISMISS_MODAL && modalName ? [...state, modalName] : state;
}
