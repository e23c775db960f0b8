/**
 * A store of the browser's for this site. Where cookies are blocked or the store is full, a value lasts as long as the
 * page.
 */
function makeStore(area: () => Storage) {
  /** What the browser refused to keep. */
  const keptHere = new Map<string, string>();
  const store = {
    get(key: string): string | null {
      try {
        return keptHere.get(key) ?? area().getItem(key);
      } catch {
        return null;
      }
    },
    set(key: string, value: string): void {
      try {
        area().setItem(key, value);
        keptHere.delete(key);
      } catch {
        // An older value must not come back with the next page.
        store.remove(key);
        keptHere.set(key, value);
      }
    },
    remove(key: string): void {
      keptHere.delete(key);
      try {
        area().removeItem(key);
      } catch {
        // Then nothing is kept there.
      }
    },
  };
  return store;
}

/** All tabs share it. */
export const browserStore = makeStore(() => localStorage);

/** It outlasts a reload, and goes with its tab. */
export const tabStore = makeStore(() => sessionStorage);
