import {Appearance} from 'react-native';
import {initialize} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {type AppStore, createStoreFn} from '#/reducers/store';
import {getAppConfig} from '#/services/buildInformation';
import {calm} from '#/services/calm';
import {errorRecovery} from '#/services/errorRecovery';
import {logError} from '#/services/logger';
import {pushNotifications} from '#/services/pushNotifications';
import {preloadAll} from '#/view/components/loading/onDemand';
import {followForeground} from './followForeground';
import type {StartupState} from './getStartupState';
import {prefetchImages} from './prefetchImages';

/** Makes the one store of the application with its background tasks, and hands them what the start has found. */
export function startStore(startupState: StartupState): AppStore {
  recordStart();
  calm.then(preloadAll);
  prefetchImages();
  pushNotifications.showInForeground();
  const store = createStoreFn();
  followForeground(store);
  store.dispatch(initialize(startupState));
  return store;
}

/** Tells analytics about this run and its device. */
function recordStart(): void {
  analyticsEvents.UI_LOADED.record();
  analyticsEvents.APP_CONFIG.record(getAppConfig());
  const colorScheme = Appearance.getColorScheme();
  if (colorScheme === 'light' || colorScheme === 'dark') {
    analyticsEvents.UI_PREFERENCE.record({colorScheme, location: 'native'});
  }
  if (errorRecovery.wasRestarted()) logError('App reloaded after fatal JS error');
}
