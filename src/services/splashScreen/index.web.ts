import type {SplashScreen} from './types';

/** The browser shows the empty page instead. */
export const splashScreen: SplashScreen = {keep: () => {}, hide: () => {}};
