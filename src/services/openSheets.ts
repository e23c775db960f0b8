/** How many sheets are open, those of a screen and those of the store alike. */
let openSheets = 0;

/** Notices that come by themselves, in their order. Each waits until there is no sheet. */
const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** A sheet may hand over to another one. */
const HAND_OVER_MS = 400;
/** The sheet of the notice whose turn it is may have to be fetched first. */
const FETCHING_MS = 3000;

/** Each sheet calls it when it comes up, and the result when it has gone. */
export function noteOpenSheet(): () => void {
  openSheets += 1;
  return () => {
    openSheets -= 1;
    giveTurnIn(HAND_OVER_MS);
  };
}

/** Calls back once, as soon as no sheet has been open for a moment. The result ends the wait. */
export function whenNoSheetIsOpen(callback: () => void): () => void {
  waiting.add(callback);
  if (timer === undefined) giveTurnIn(HAND_OVER_MS);
  return () => void waiting.delete(callback);
}

function giveTurnIn(delayMs: number) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    const [next] = waiting;
    if (openSheets > 0 || !next) return;
    waiting.delete(next);
    giveTurnIn(FETCHING_MS);
    next();
  }, delayMs);
}
