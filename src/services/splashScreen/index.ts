import {hide, preventAutoHideAsync} from 'expo-splash-screen';
import {logError} from '../logger';
import type {SplashScreen} from './types';

export const splashScreen: SplashScreen = {
  keep: () => {
    preventAutoHideAsync().catch(logError);
  },
  hide,
};
