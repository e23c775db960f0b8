import {retry} from 'es-toolkit/function';
import type {AppStore} from '#/reducers/store';
import {announceFirstScreen} from '#/services/firstScreen';
import {logError} from '#/services/logger';
import {loadFonts} from './fonts';
import {getStartupState} from './getStartupState';
import {loadLaterPart} from './loadLaterPart';
import {createWaitingStore} from './waitingStore';

/**
 * Starts the application and tells which store to draw from. The store comes with the later part. Whoever has to
 * sign in sees the form before that: it draws from a small store, which hands over to the real one. It never fails.
 */
export async function startUp(show: (store: AppStore) => void): Promise<void> {
  const fonts = loadFonts().catch(error => logError(error, 'Loading the fonts'));
  const startupState = await getStartupState();
  const waitingStore = createWaitingStore(startupState);
  if (waitingStore) show(waitingStore);

  const {startStore} = await retry(loadLaterPart, {
    delay: 1000,
    shouldRetry(error) {
      logError(error, 'Loading the application');
      waitingStore?.refuseForms();
      return true;
    },
  });
  const store = startStore(startupState);
  waitingStore?.handOver(store);
  await fonts;
  show(store);
  announceFirstScreen();
}
