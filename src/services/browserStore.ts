/** What the browser refused to keep. */
const keptHere = new Map<string, string>();

/**
 * The browser's store for this site, which all its tabs share. Where cookies are blocked or the store is full, a value
 * lasts as long as the page.
 */
export const browserStore = {
  get(key: string): string | null {
    try {
      return keptHere.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
      keptHere.delete(key);
    } catch {
      // An older value must not come back with the next page.
      browserStore.remove(key);
      keptHere.set(key, value);
    }
  },
  remove(key: string): void {
    keptHere.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // Then nothing is kept there.
    }
  },
};
