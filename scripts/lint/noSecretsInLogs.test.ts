import {spawnSync} from 'node:child_process';
import {mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const leaks = [
  'logError(error, email)',
  'logWarning("Asked " + member.phone)',
  'console.log({authToken})',
  'console.table(values)',
  'analyticsEvents.ZODIZ.PROMO_RENDERED.record({screen, name: user.firstName})',
  'Sentry.captureException(verificationCode)',
];
const harmless = [
  'logError(error, "Asking for the password policy")',
  'analyticsEvents.LOGIN_FAILED.record({mustResetPassword, status})',
  'sendCode({phone})',
];

test('the linter finds secrets in what leaves the device, and nothing else', () => {
  const folder = mkdtempSync(join(tmpdir(), 'lint-'));
  const file = join(folder, 'calls.js');
  writeFileSync(file, [...leaks, ...harmless].join(';\n'));
  const {stdout} = spawnSync('npx', ['biome', 'lint', '--config-path=.', '--reporter=github', file], {
    encoding: 'utf8',
  });
  rmSync(folder, {recursive: true});
  const lines = [...stdout.matchAll(/title=plugin,.*?,line=(\d+)/g)].map(([, line]) => Number(line));
  expect([...new Set(lines)]).toEqual(leaks.map((_, index) => index + 1));
});
