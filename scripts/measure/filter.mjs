import {applicationFolder} from './builds.mjs';
import {signIn, withNewVisitor} from './page.mjs';

const TRANSACTIONS = 10_000;
const PRESSES = 20;
const CPU_SLOWDOWN = 4;
const HOUR_MS = 3_600_000;

/** The time from a press on a filter of the activity feed to the redrawn list, on a middling phone. */
export async function measureFilter() {
  const times = await withNewVisitor(applicationFolder, async ({address, backEnd, openBrowser}) => {
    backEnd.control.addRule({path: 'api/transactions', status: 200, body: {transactions: longHistory()}});
    const page = await openBrowser();
    await page.goto(address);
    await signIn(page);
    await page.getByRole('tab', {name: 'Purchases'}).waitFor();
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: CPU_SLOWDOWN});
    return page.evaluate(pressFilters, PRESSES);
  });
  const medianMs = times.toSorted((one, other) => one - other)[PRESSES / 2];
  const name = `press on a filter to the redrawn list of ${TRANSACTIONS} transactions`;
  return [{name, value: Math.round(medianMs), unit: 'ms', limit: 100}];
}

/** Runs in the page. The list is there once the frame after the press has been drawn. */
async function pressFilters(presses) {
  const times = [];
  for (let count = 0; count < presses; count++) {
    const name = count % 2 ? 'All' : 'Purchases';
    const start = performance.now();
    [...document.querySelectorAll('[role=tab]')].find(tab => tab.textContent === name).click();
    await new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    times.push(performance.now() - start);
  }
  return times;
}

const longHistory = () =>
  Array.from({length: TRANSACTIONS}, (_, index) => ({
    amount: '-12.34',
    id: `transaction-${index}`,
    merchantName: `Shop ${index}`,
    transactionDate: new Date(Date.now() - index * HOUR_MS).toISOString(),
    transactionTypeId: index % 4 ? '00' : 'QQ',
  }));
