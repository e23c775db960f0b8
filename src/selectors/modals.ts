import {ModalName} from '#/constants/modalNames';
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

/** What the opener handed to the modal shown. The modal knows what it expects. */
export const modalDataSelector = (state: RootState) => firstModalSelector(state)?.data ?? null;

/** The open AutoPay form, also beneath other modals. Each opening gives another. */
export const openAutopayFormSelector = (state: RootState) =>
  state.meta.modals.find(({name}) => name === ModalName.autopayEdit);

export const dismissedModalsSelector = (state: RootState) => state.meta.dismissedModals;
