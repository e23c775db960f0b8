/** How long a list of the back-end may lag behind what it has done. */
export const LOOK_PERIOD_MS = 3000;

/** The answer to a request that takes longer may never come, though the back-end has done what it was asked. */
export const PATIENCE_MS = 30_000;
