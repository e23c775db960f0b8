import {existsSync} from 'node:fs';
import {dropWhile, takeWhile} from 'es-toolkit/array';
import {quote, run} from '../run.mjs';

/**
 * Everything that has to hold, in the order of the quickest answer. Steps of one group run side by side.
 * `npm test -- lint types` runs only those named, and `npm test -- e2e/home.spec.ts` the tests of that file or
 * folder. Options go to what runs the tests: `npm test -- e2e/home.spec.ts -g "cancels a payment"`.
 */
const zones = ['America/New_York', 'America/Los_Angeles', 'Europe/London'];
const groups = [
  {
    lint: ['biome ci --colors=off --error-on-warnings .'],
    types: [
      'tsc -p tsconfig.web.json',
      'tsc -p tsconfig.ios.json',
      'tsc -p tsconfig.android.json',
      'tsc -p tsconfig.tools.json',
    ],
  },
  {tests: ['jest']},
  {dates: zones.map(zone => `TZ=${zone} DATE_RULES=true jest`)},
  {phones: ['tsx e2e/phone/main.ts']},
  {browser: ['node scripts/test/browser.mjs']},
];

/** What runs the tests of a file or folder. */
const stepOf = path =>
  /^(\.\/)?e2e\b/.test(path) ? 'browser' : path.endsWith('.tz.test.ts') ? 'dates' : 'tests';

/** What to run: words for each step, quoted for the shell. Without any, everything is. */
function readChoice(words) {
  const isOption = word => word.startsWith('-');
  // Those without a value, such as "--no-build", may come first.
  const first = dropWhile(words, isOption);
  const names = takeWhile(first, word => !isOption(word));
  const options = [...first.slice(names.length), ...takeWhile(words, isOption)];
  if (names.length === 0 && options.length > 0) {
    console.error(`Say which step or file ${options.join(' ')} is for.`);
    process.exit(1);
  }
  const chosen = new Map();
  for (const name of names) {
    if (groups.some(group => name in group)) chosen.set(name, chosen.get(name) ?? []);
    else if (existsSync(name)) chosen.set(stepOf(name), [...(chosen.get(stepOf(name)) ?? []), name]);
    else {
      const steps = groups.flatMap(Object.keys).join(', ');
      console.error(`There is neither a step nor a file "${name}". The steps: ${steps}.`);
      process.exit(1);
    }
  }
  for (const step of chosen.values()) step.push(...options);
  return chosen;
}

/** As on the device of a member, wherever the developer is. */
const env = {LC_ALL: 'en_US.UTF-8', TZ: 'America/New_York'};

async function runStep(name, command) {
  const start = Date.now();
  const {code, output} = await run(command, {env});
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name}: ${command} (${seconds} s)`);
  // What passed at the second try only is named.
  const summary =
    output.match(/^(?:Tests:|Not tested) .*$|^ +\d+ (?:passed|failed).*$|^ +\d+ flaky(?:\n {4}.*)+/gm) ?? [];
  console.log(code === 0 ? summary.join('\n') : output);
  return code === 0;
}

const chosen = readChoice(process.argv.slice(2));
for (const group of groups) {
  const steps = Object.entries(group)
    .filter(([name]) => chosen.size === 0 || chosen.has(name))
    .flatMap(([name, commands]) =>
      commands.map(command => runStep(name, [command, ...(chosen.get(name) ?? []).map(quote)].join(' '))),
    );
  const results = await Promise.all(steps);
  if (results.includes(false)) process.exit(1);
}
