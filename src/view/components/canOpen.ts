import type {ModalName} from '#/constants/modalNames';
import {isModal} from './modals/registry';

const screenTables: ((path: string) => boolean)[] = [];

/** The tables of screens lie above the features, which ask through `canOpen` what they hold. */
export const addScreenTable = (hasScreen: (path: string) => boolean) => void screenTables.push(hasScreen);

/**
 * Whether a path has a screen or a modal has its content. A control that would lead nowhere is not drawn, so it
 * comes by itself with what it opens.
 */
export const canOpen = (target: string): boolean =>
  isModal(target as ModalName) || screenTables.some(hasScreen => hasScreen(target));
