import {initialState as startState} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';

/** What the stories' stores start from: a fresh application that is on no page yet. */
export const initialState: RootState = {
  ...startState,
  router: {...startState.router, location: ''},
};
