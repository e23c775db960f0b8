import {HOLD_MS} from '#/view/components/atoms/useHold';
import {waitFor} from '.';

/** Gives a new sheet the time for which its buttons that send something take no press. */
export async function readSheet() {
  let isRead = false;
  setTimeout(() => {
    isRead = true;
  }, HOLD_MS);
  await waitFor(() => expect(isRead).toBe(true), {timeout: 3 * HOLD_MS});
}
