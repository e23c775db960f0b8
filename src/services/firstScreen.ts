let announce = () => {};

/** Ends when the member sees the first screen, which must not wait for what nobody waits for. */
export const firstScreen = new Promise<void>(resolve => {
  announce = resolve;
});

/** The navigator calls it when a screen has come up. The pause lets the browser draw that screen. */
export const announceFirstScreen = () => setTimeout(announce, 100);
