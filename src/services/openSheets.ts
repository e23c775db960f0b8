/**
 * How many sheets are open, those of a screen and those of the store alike. A notice that comes by itself waits until
 * there is none.
 */
let openSheets = 0;
const listeners = new Set<() => void>();

/** Each sheet calls it when it comes up, and the result when it has gone. */
export function noteOpenSheet(): () => void {
  openSheets += 1;
  return () => {
    openSheets -= 1;
    for (const listener of listeners) listener();
  };
}

/** A sheet may hand over to another one. */
const HAND_OVER_MS = 400;

/** Calls back once, as soon as no sheet has been open for a moment. The result ends the wait. */
export function whenNoSheetIsOpen(callback: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function stop() {
    clearTimeout(timer);
    listeners.delete(check);
  }
  function check() {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (openSheets > 0) return;
      stop();
      callback();
    }, HAND_OVER_MS);
  }
  listeners.add(check);
  check();
  return stop;
}
