import {run} from './run.mjs';

/** Builds the web site and both phone bundles in release mode, into `dist/`. */
for (const platforms of [['web'], ['ios', 'android']]) {
  const chosen = platforms.map(platform => `--platform ${platform}`).join(' ');
  const {code} = await run(`expo export ${chosen} --output-dir dist/${platforms.join('-')}`, {isShown: true});
  if (code !== 0) process.exit(code);
}
