import {delay} from 'es-toolkit/promise';
import {calm} from './calm';
import {logError} from './logger';

/** A start that fails has no first screen, and that is worth a report. */
const PATIENCE_MS = 10_000;

/**
 * A client of an outside service that is loaded only when nobody waits for anything else. What is asked of it before is
 * made up for in the same order. When it cannot be loaded, it stays silent.
 */
export function loadLater<Client extends object>(load: () => Promise<Client>) {
  const client = Promise.race([calm, delay(PATIENCE_MS)])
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
