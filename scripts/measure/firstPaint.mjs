import {applicationFolder, emptyPageFolder} from './builds.mjs';
import {firstPaintMs, waitForLoginForm, withNewVisitor} from './page.mjs';

const VISITS = 7;
/** A middling phone on a slow mobile network. */
const network = {offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8};
const CPU_SLOWDOWN = 4;

const openSlowly = async (page, address) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.emulateNetworkConditions', network);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: CPU_SLOWDOWN});
  await page.goto(address, {waitUntil: 'commit'});
};

async function visitEmptyPage(page, address) {
  await openSlowly(page, address);
  return firstPaintMs(page);
}

async function visitLogin(page, address) {
  await openSlowly(page, address);
  return (await waitForLoginForm(page)).readyMs;
}

const median = values => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

/** How long the login screen takes, against a page of the bare framework under the same conditions. */
export async function measureFirstPaint() {
  const [emptyPage, login] = [[], []];
  // By turns, so that whatever else the machine does meets both alike.
  for (let count = 0; count < VISITS; count++) {
    emptyPage.push(await withNewVisitor(emptyPageFolder, '/', visitEmptyPage));
    login.push(await withNewVisitor(applicationFolder, '/login', visitLogin));
  }
  const emptyPageMs = median(emptyPage);
  const ratio = Number((median(login) / emptyPageMs).toFixed(2));
  return [
    {name: 'Empty page on the bare framework', value: Math.round(emptyPageMs), unit: 'ms'},
    {name: 'Login form ready', value: ratio, unit: 'times the empty page', limit: 1.5},
  ];
}
