import type {BuildConfig} from './types';

/** The bundler writes it in here, which saves the login form the packages that phones ask for it. */
export const buildConfig: BuildConfig = JSON.parse(process.env.APP_MANIFEST ?? '{}');
