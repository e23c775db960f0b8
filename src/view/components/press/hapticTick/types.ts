/** Lets the member feel that a value has changed under the finger. */
export type HapticTick = () => void;
