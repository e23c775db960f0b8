import type {HapticTick} from './types';

/** Browsers give no feedback that can be felt. */
export const hapticTick: HapticTick = () => {};
