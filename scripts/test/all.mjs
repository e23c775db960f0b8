import {run} from '../run.mjs';

/**
 * Everything that has to hold, in the order of the quickest answer. Steps of one group run side by side.
 * `npm test -- lint types` runs only those named.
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
  {browser: ['node scripts/test/browser.mjs']},
];

const chosen = process.argv.slice(2);
const isChosen = name => chosen.length === 0 || chosen.includes(name);

async function runStep(name, command) {
  const start = Date.now();
  const {code, output} = await run(command);
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name}: ${command} (${seconds} s)`);
  const summary = output.match(/^Tests: .*$|^\s+\d+ (?:passed|failed).*$/gm) ?? [];
  console.log(code === 0 ? summary.join('\n') : output);
  return code === 0;
}

for (const group of groups) {
  const steps = Object.entries(group)
    .filter(([name]) => isChosen(name))
    .flatMap(([name, commands]) => commands.map(command => runStep(name, command)));
  const results = await Promise.all(steps);
  if (results.includes(false)) process.exit(1);
}
