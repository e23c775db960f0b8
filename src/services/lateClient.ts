import {delay} from 'es-toolkit/promise';
import {firstScreen} from './firstScreen';
import {logError} from './logger';

/** A start that fails has no first screen, and that is worth a report. */
const PATIENCE_MS = 10_000;

/**
 * A client of an outside service that the browser loads only after the first screen. What is asked of it before is
 * made up for in the same order. When it cannot be loaded, it stays silent.
 */
export function loadLater<Client extends object>(load: () => Promise<Client>) {
  const client = Promise.race([firstScreen, delay(PATIENCE_MS)])
    .then(load)
    .catch(error => {
      logError(error, 'Loading an outside service');
      return null;
    });
  return async <Result>(use: (client: Client) => Result) => {
    const loaded = await client;
    return loaded ? use(loaded) : undefined;
  };
}
