import type {ExpoConfig} from 'expo/config';

/** What `app.config.ts` has laid down for this build. */
export interface BuildConfig extends Partial<ExpoConfig> {
  /** Host and port of the development server that the program came from. */
  hostUri?: string;
}
