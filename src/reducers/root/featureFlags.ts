import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {withChanges} from './withChanges';

/** On, off, or the name of a variant. */
export type FeatureFlagValue = boolean | string;

/** What the back-end has switched on for this member. A flag it did not send is off. */
export type FeatureFlagsState = Record<string, FeatureFlagValue>;

export const featureFlagsInitialState: FeatureFlagsState = {};

export function featureFlagsReducer(
  state: FeatureFlagsState = featureFlagsInitialState,
  {type, payload}: ReducerAction,
): FeatureFlagsState {
  return type === actionTypes.GET_FEATURE_FLAGS_SUCCEEDED ? withChanges(state, payload.featureFlags) : state;
}
