/** Only a browser says that it has no network at all. Phones leave it open. */
export const isOffline = () => globalThis.navigator?.onLine === false;

/** Ends at once while there is a network, else as soon as there is one again. */
export const online = () =>
  new Promise<void>(resolve => {
    if (isOffline()) window.addEventListener('online', () => resolve(), {once: true});
    else resolve();
  });

/** Calls back whenever the network goes or comes. Phones have no such events. */
export function listenToNetwork(callback: () => void): () => void {
  for (const event of networkEvents) globalThis.addEventListener?.(event, callback);
  return () => {
    for (const event of networkEvents) globalThis.removeEventListener?.(event, callback);
  };
}

const networkEvents = ['offline', 'online'];
