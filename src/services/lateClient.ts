import {logError} from './logger';

/** A page in the background paints nothing for as long as it stays there. */
const PATIENCE_MS = 5000;

/** Ends when the browser has drawn the first screen. */
const firstPaint = () =>
  new Promise<void>(resolve => {
    setTimeout(resolve, PATIENCE_MS);
    if (typeof PerformanceObserver === 'undefined') return;
    const observer = new PerformanceObserver(list => {
      if (list.getEntriesByName('first-contentful-paint').length > 0) resolve();
    });
    observer.observe({type: 'paint', buffered: true});
  });

/**
 * A client of an outside service that the browser loads only after the first screen. What is asked of it before is
 * made up for in the same order. When it cannot be loaded, it stays silent.
 */
export function loadLater<Client extends object>(load: () => Promise<Client>) {
  const client = firstPaint()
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
