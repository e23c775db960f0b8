import Constants from 'expo-constants';
import type {BuildConfig} from './types';

export const buildConfig: BuildConfig = Constants.expoConfig ?? {};
