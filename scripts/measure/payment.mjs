import {applicationFolder} from './builds.mjs';
import {signIn, withNewVisitor} from './page.mjs';

const CHANGES = 60;
const CPU_SLOWDOWN = 4;

/**
 * The time from a change of the amount to be paid to the redrawn page, on a middling phone, against a change of one
 * word. Both wait for the next frame: about 1 is in time for it, 2 is a frame late.
 */
export async function measurePayment() {
  const times = await withNewVisitor(applicationFolder, async ({address, openBrowser}) => {
    const page = await openBrowser();
    await page.goto(address);
    await signIn(page);
    await page.getByRole('link', {name: /^Payments\b/}).click();
    await page.getByRole('slider').waitFor();
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: CPU_SLOWDOWN});
    return page.evaluate(changeAmount, CHANGES);
  });
  const median = values => values.toSorted((one, other) => one - other)[CHANGES / 2];
  const ratio = name => Number((median(times[name]) / median(times.empty)).toFixed(2));
  const unit = 'times an empty redraw';
  return [
    {name: 'move of the payment slider', value: ratio('slide'), unit, limit: 1.5},
    {name: 'digit typed into the amount', value: ratio('type'), unit, limit: 1.5},
  ];
}

/** Runs in the page. The changes take turns, so that whatever else the machine does meets all alike. */
async function changeAmount(changes) {
  const slider = document.querySelector('[role=slider]');
  const input = document.querySelector('[data-testid=CustomAmountInput]');
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set;
  const word = document.body.appendChild(document.createElement('span'));
  const change = {
    empty(count) {
      word.textContent = count;
    },
    slide(count) {
      const key = count % 2 ? 'ArrowRight' : 'ArrowLeft';
      slider.dispatchEvent(new KeyboardEvent('keydown', {bubbles: true, key}));
    },
    type(count) {
      setValue.call(input, String(100 + count));
      input.dispatchEvent(new Event('input', {bubbles: true}));
    },
  };
  const drawn = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
  // Away from the amounts of the buttons: crossing one colours it, which a drag does once or twice.
  for (let count = 0; count < 10; count++) {
    change.slide(0);
    await drawn();
  }
  const times = {empty: [], slide: [], type: []};
  for (let count = 0; count < changes; count++) {
    for (const [name, makeChange] of Object.entries(change)) {
      await drawn();
      const start = performance.now();
      makeChange(count);
      await drawn();
      times[name].push(performance.now() - start);
    }
  }
  return times;
}
