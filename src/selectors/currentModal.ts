import {routerPaths} from '#/constants/routerPaths';
import type {RootState} from '#/reducers/root/types';
import {routerLocationSelector} from './router';

/** The modal on top of the stack, which is the first of the list. */
export const currentModalSelector = (state: RootState) => state.meta.modals[0]?.name ?? null;

/** The modal to show now: none while the member verifies the identity. */
export function activeModalSelector(state: RootState) {
  const [path] = routerLocationSelector(state).split('?');
  return path === routerPaths.verifyIdentity ? null : currentModalSelector(state);
}
