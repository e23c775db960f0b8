let isStartingAnew = false;
let waits = 0;

/** Whether something is under way that would lose its answer with the page. */
export const isExitHeld = () => waits > 0;

/** Has a browser ask before the page is closed or loaded again. Gives back what ends that. Phones have no such event. */
export function askBeforeExit(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (isStartingAnew) return;
    event.preventDefault();
    // Older browsers ask because of this alone.
    event.returnValue = true;
  };
  waits += 1;
  globalThis.addEventListener?.('beforeunload', ask);
  return () => {
    waits -= 1;
    globalThis.removeEventListener?.('beforeunload', ask);
  };
}

/** Loads the page again without asking, for a page that may not go on. */
export function startPageAnew(): void {
  isStartingAnew = true;
  location.reload();
}
