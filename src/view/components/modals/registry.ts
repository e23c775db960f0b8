import type {ComponentType} from 'react';
import {ModalName} from '#/constants/modalNames';
import {onDemand} from '../onDemand';

/** What a modal that the store opens is given; its data it reads with `modalDataSelector`. */
export interface ModalContentProps {
  cancelAction: () => void;
}

/**
 * The content of the modals that the store opens, loaded on demand:
 * `[ModalName.address]: onDemand(async () => (await import('#/view/featureAreas/…')).EditAddress)`.
 * Modals that a screen opens in place have a row when their content belongs to another feature.
 */
export const modalRegistry: Partial<Record<ModalName, ComponentType<ModalContentProps>>> = {
  [ModalName.confirmCancelScheduledPayment]: onDemand(
    async () => (await import('./ConfirmCancelScheduledPayment')).ConfirmCancelScheduledPayment,
  ),
};

export const isModal = (name: ModalName | null): name is ModalName =>
  name !== null && Object.hasOwn(modalRegistry, name);
