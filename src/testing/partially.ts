import type {AppAction, ReducerAction} from '#/actions/types';

type Reducer<State, Action> = (state: State | undefined, action: Action) => State;

/** For tests that write out only those fields of an answer that they are about. */
export const partially = <State>(reducer: Reducer<State, ReducerAction>) =>
  reducer as Reducer<State, AppAction>;
