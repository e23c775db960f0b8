import type {slicesReducer} from './index';

/** Everything the application knows, one slice for each subject. Screens read it through selectors only. */
export type RootState = ReturnType<typeof slicesReducer>;
