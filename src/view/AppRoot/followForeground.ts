import {AppState} from 'react-native';
import {setBiometricsEnabled} from '#/actions/creators';
import {getToday, renewToday} from '#/constants/dates';
import {AppStateStatuses} from '#/constants/platform';
import type {AppStore} from '#/reducers/store';
import {biometricsSelector} from '#/selectors/meta';
import {biometricsService} from '#/services/biometricCredentials';
import {logError} from '#/services/logger';

/** Brings the store up to date whenever the member returns to the application. The result ends that. */
export function followForeground(store: AppStore): () => void {
  const subscription = AppState.addEventListener('change', status => {
    if (status !== AppStateStatuses.active) return;
    renewDay(store);
    checkBiometrics(store).catch(logError);
  });
  return () => subscription.remove();
}

const isEnabledInStore = (store: AppStore) => biometricsSelector(store.getState()).enabled;

function renewDay(store: AppStore): void {
  const lastDay = getToday();
  renewToday();
  // Views look at their selectors again only once the store has a new state, whatever is new in it.
  if (getToday() !== lastDay) store.dispatch(setBiometricsEnabled(isEnabledInStore(store)));
}

/** The member may have registered a finger or a face meanwhile, or removed the last one. */
async function checkBiometrics(store: AppStore): Promise<void> {
  const isEnabled = await biometricsService.isEnabled();
  if (isEnabled !== isEnabledInStore(store)) store.dispatch(setBiometricsEnabled(isEnabled));
}
