import {spawn} from 'node:child_process';

/** Expo asks the network for news and sends statistics unless told otherwise. */
const quietExpo = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** A word as a shell takes it literally. */
export const quote = word => `'${word.replaceAll("'", "'\\''")}'`;

/** Runs one of the project's own commands. Resolves to its exit code and, unless shown, what it printed. */
export function run(command, {env = {}, isShown = false} = {}) {
  return new Promise(resolve => {
    const child = spawn(command, {
      shell: true,
      stdio: isShown ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      env: {...quietExpo, ...process.env, ...env, PATH: `node_modules/.bin:${process.env.PATH}`},
    });
    let output = '';
    const keep = text => {
      output += text;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('close', code => resolve({code: code ?? 1, output}));
  });
}
