import {selectionAsync} from 'expo-haptics';
import type {HapticTick} from './types';

/** The lightest pulse that the device has; some have none. */
export const hapticTick: HapticTick = () => {
  selectionAsync().catch(() => {});
};
