import {routerPaths} from '#/constants/routerPaths';
import type {RootState} from '#/reducers/root/types';
import {routerLocationSelector} from './router';

/** All that are open, the one on top first. */
export const modalsSelector = (state: RootState) => state.meta.modals;

/** Each opening of a modal gives another entry. */
export const firstModalSelector = (state: RootState) => modalsSelector(state)[0];

export const currentModalSelector = (state: RootState) => firstModalSelector(state)?.name ?? null;

/** The modal to show. None covers the page on which members verify their identity. */
export const activeModalSelector = (state: RootState) => {
  const [path] = routerLocationSelector(state).split('?');
  return path === routerPaths.verifyIdentity ? null : currentModalSelector(state);
};

export const isModalDismissibleSelector = (state: RootState) =>
  firstModalSelector(state)?.preventDismiss === false;

export const dismissedModalsSelector = (state: RootState) => state.meta.dismissedModals;
