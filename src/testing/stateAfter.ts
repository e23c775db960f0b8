import type {ActionType} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';

type Answers = Partial<Record<ActionType, unknown>>;

/** For tests and measurements: the state once the store has seen these answers, given by type of action. */
export const stateAfter = (answers: Answers, state: RootState = initialState): RootState =>
  Object.entries(answers).reduce(
    (current, [type, payload]) => rootReducer(current, {type, payload} as AppAction),
    state,
  );
