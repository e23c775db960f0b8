import type {ErrorRecovery} from './types';

/** An error doesn't end a page. */
export const errorRecovery: ErrorRecovery = {watch: () => {}, wasRestarted: () => false};
