import {Appearance} from 'react-native';
import {initialize} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import type {AppStore} from '#/reducers/store';
import {getAppConfig} from '#/services/buildInformation';
import {errorRecovery} from '#/services/errorRecovery';
import {logError} from '#/services/logger';
import {loadFonts} from './fonts';
import {getStartupState} from './getStartupState';
import {prefetchImages} from './prefetchImages';

/** Loads what the first screen needs, and hands the store what it starts with. It never fails. */
export async function startUp(store: AppStore): Promise<void> {
  prefetchImages();
  const initializing = getStartupState().then(state => store.dispatch(initialize(state)));
  const outcomes = await Promise.allSettled([loadFonts(), initializing]);
  for (const outcome of outcomes) {
    if (outcome.status === 'rejected') logError(outcome.reason, 'Starting the application');
  }
}

/** Tells analytics about this run and its device. */
export function recordStart(): void {
  analyticsEvents.UI_LOADED.record();
  analyticsEvents.APP_CONFIG.record(getAppConfig());
  const colorScheme = Appearance.getColorScheme();
  if (colorScheme === 'light' || colorScheme === 'dark') {
    analyticsEvents.UI_PREFERENCE.record({colorScheme, location: 'native'});
  }
  if (errorRecovery.wasRestarted()) logError('App reloaded after fatal JS error');
}
