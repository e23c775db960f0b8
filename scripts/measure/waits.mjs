import {applicationFolder, emptyPageFolder} from './builds.mjs';
import {firstPaintMs, signIn, waitFor, withNewVisitor} from './page.mjs';

const VISITS = 7;
/** A middling phone on a slow mobile network. */
const network = {offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8};
const CPU_SLOWDOWN = 4;
const LOOK_AROUND_MS = 5000;

async function openSlowly({address, openBrowser}) {
  const page = await openBrowser();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.emulateNetworkConditions', network);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: CPU_SLOWDOWN});
  await page.goto(address, {waitUntil: 'commit'});
  return page;
}

const visitEmptyPage = async visitor => firstPaintMs(await openSlowly(visitor));

/** A member who signs in as soon as there is a form, looks around and comes back later. */
async function visitApplication(visitor) {
  const page = await openSlowly(visitor);
  const login = await waitFor(page, 'loginForm');
  await signIn(page);
  const balance = await waitFor(page, 'balance');
  await page.waitForTimeout(LOOK_AROUND_MS);
  return {balance, login, returnVisit: await waitFor(await openSlowly(visitor), 'balance')};
}

const median = values => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

/** How long members wait, against a page of the bare framework under the same conditions. */
export async function measureWaits() {
  const emptyPages = [];
  const visits = [];
  // By turns, so that whatever else the machine does meets both alike.
  for (let count = 0; count < VISITS; count++) {
    emptyPages.push(await withNewVisitor(emptyPageFolder, visitEmptyPage));
    visits.push(await withNewVisitor(applicationFolder, visitApplication));
  }
  const emptyPageMs = median(emptyPages);
  const compare = (name, wait, limit) => ({
    name,
    value: Number((median(visits.map(visit => visit[wait])) / emptyPageMs).toFixed(2)),
    unit: 'times the empty page',
    limit,
  });
  return [
    {name: 'Empty page on the bare framework', value: Math.round(emptyPageMs), unit: 'ms'},
    compare('Login form ready', 'login', 1.6),
    compare('Press on "Log in" to the balance', 'balance', 2),
    compare('Return visit to the balance', 'returnVisit', 3.6),
  ];
}
