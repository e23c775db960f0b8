/** What stories have reported, newest first. The actions panel shows it. */
let entries: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]): void {
  entries = next;
  for (const listener of listeners) listener();
}

export const actionLog = {
  add: (name: string, details: readonly unknown[]) =>
    change([[name, ...details.map(describe)].join('  '), ...entries].slice(0, MAX_ENTRIES)),
  clear: () => change([]),
  getEntries: () => entries,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

/** Makes a callback for a story that writes its name and what it is given to the actions panel. */
export const action =
  (name: string) =>
  (...details: unknown[]): void =>
    actionLog.add(name, details);

const MAX_ENTRIES = 100;

function describe(detail: unknown): string {
  if (typeof detail === 'function') return 'function';
  // Events lead to the whole page.
  if (typeof detail === 'object' && detail !== null && 'nativeEvent' in detail) return 'event';
  try {
    return JSON.stringify(detail) ?? 'undefined';
  } catch {
    return String(detail);
  }
}
