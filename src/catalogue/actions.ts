/** What stories have reported, newest first. */
let lines: readonly string[] = [];
const listeners = new Set<() => void>();

function setLines(next: readonly string[]): void {
  lines = next;
  for (const listener of listeners) listener();
}

/** A callback for a story: each call is listed under the name, with its arguments. */
export const action =
  (name: string) =>
  (...values: unknown[]): void =>
    setLines([[name, ...values.map(describe)].join('  '), ...lines].slice(0, MAX_LINES));

export const actionLog = {
  clear: () => setLines([]),
  getLines: () => lines,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

const MAX_LINES = 100;

function describe(value: unknown): string {
  if (typeof value === 'function') return 'function';
  // Events lead to the whole page.
  if (typeof value === 'object' && value !== null && 'nativeEvent' in value) return 'event';
  try {
    return JSON.stringify(value) ?? 'undefined';
  } catch {
    return String(value);
  }
}
