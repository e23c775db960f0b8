import {delay} from 'es-toolkit/promise';
import {firstScreen} from './firstScreen';

let waits = 0;

/** Counts an answer for which a member may be waiting. */
export function expectAnswer<Answer>(answer: Promise<Answer>): Promise<Answer> {
  waits += 1;
  return answer.finally(() => {
    waits -= 1;
  });
}

const LOOK_EVERY_MS = 250;
const CALM_MS = 1000;

/** Ends after the first second in which nobody waits for anything: time for what only helps later. */
export const calm = firstScreen.then(async () => {
  for (let calmMs = 0; calmMs < CALM_MS; calmMs = waits > 0 ? 0 : calmMs + LOOK_EVERY_MS) {
    await delay(LOOK_EVERY_MS);
  }
});
