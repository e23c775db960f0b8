import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';

/** Which rules the last password sent for checking has met. */
export interface PasswordState {
  checks: {length: boolean; regex: boolean};
}

export const passwordInitialState: PasswordState = {checks: {length: false, regex: false}};

export function passwordReducer(
  state: PasswordState = passwordInitialState,
  {type, payload}: ReducerAction,
): PasswordState {
  if (type !== actionTypes.PASSWORD_VALIDITY_CHECKED) return state;
  const checks = payload?.checks;
  return {checks: {length: checks?.length?.passed ?? false, regex: checks?.regex?.passed ?? false}};
}
