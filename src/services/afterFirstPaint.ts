/** A page in the background paints nothing for as long as it stays there. */
const PATIENCE_MS = 5000;

/** For the browser: ends when it has drawn the first screen, which must not wait for what nobody waits for. */
export const afterFirstPaint = (): Promise<void> =>
  new Promise(resolve => {
    setTimeout(resolve, PATIENCE_MS);
    if (typeof PerformanceObserver === 'undefined') return;
    const observer = new PerformanceObserver(list => {
      if (list.getEntriesByName('first-contentful-paint').length > 0) resolve();
    });
    observer.observe({type: 'paint', buffered: true});
  });
