import type {ExpoConfig} from 'expo/config';

/** What `app.config.ts` has laid down for this build. */
export type BuildConfig = Partial<ExpoConfig>;
