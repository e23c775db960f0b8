import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** The oldest versions the back-end still serves; older installations must update. */
export interface MinSupportedVersionState {
  /** Of the native shell. */
  minSupportedRuntimeVersion: string | null;
  /** Of the application itself. */
  packageJsonVersion: string | null;
}

export const minSupportedVersionInitialState: MinSupportedVersionState = {
  minSupportedRuntimeVersion: null,
  packageJsonVersion: null,
};

export function minSupportedVersionReducer(
  state: MinSupportedVersionState = minSupportedVersionInitialState,
  {type, payload}: ReducerAction,
): MinSupportedVersionState {
  return type === actionTypes.GET_MIN_SUPPORTED_VERSION_SUCCEEDED ? withChanges(state, payload) : state;
}
