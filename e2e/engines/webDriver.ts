import {type ChildProcess, spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdtempSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {type AddressInfo, connect, createServer} from 'node:net';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';

/** Both engines know the commands of WebDriver: WebKit by their addresses, Firefox by their names. */
const commands = {
  click: ['element/:id/click', 'ElementClick'],
  find: ['element', 'FindElement'],
  open: ['url', 'Navigate'],
  resize: ['window/rect', 'SetWindowRect'],
  run: ['execute/sync', 'ExecuteScript'],
  type: ['element/:id/value', 'ElementSendKeys'],
} as const;

export interface Driver {
  send: (command: keyof typeof commands, parameters?: Record<string, unknown>) => Promise<unknown>;
  close: () => Promise<void>;
}

/** What listens there answers for every host but this one. */
const proxyAt = (host: string) => ({proxyType: 'manual', httpProxy: host, noProxy: ['localhost']});

/** Tries until it succeeds: pages and browsers take their time. */
export async function persist<Result>(action: () => Promise<Result> | Result): Promise<Result> {
  for (const end = Date.now() + 15_000; ; await wait(100)) {
    try {
      return await action();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

/** Starts a program that ends with this one at the latest. */
function launch(...[program, words, options]: Parameters<typeof spawn>): ChildProcess {
  const child = spawn(program, words, options);
  process.once('exit', () => child.kill());
  return child;
}

/** WebKit opens its window on a screen of its own, and takes its commands over HTTP. */
export async function startWebKit(webKitDriver: string, proxy: string): Promise<Driver> {
  const screen = launch('Xvfb', ['-displayfd', '1', '-screen', '0', '1400x1000x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const [display] = await once(screen.stdout!, 'data');
  const port = await findFreePort();
  const driver = launch(webKitDriver, [`--port=${port}`], {
    env: {...process.env, DISPLAY: `:${String(display).trim()}`},
    stdio: 'ignore',
  });

  async function post(path: string, body: unknown) {
    const response = await fetch(`http://localhost:${port}/session${path}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    const {value} = await response.json();
    if (!response.ok) throw new Error(value.message || value.error);
    return value;
  }

  const capabilities = {alwaysMatch: {proxy: proxyAt(proxy)}};
  const {sessionId} = await persist(() => post('', {capabilities}));
  return {
    send: (command, {id = '', ...parameters} = {}) =>
      post(`/${sessionId}/${commands[command][0].replace(':id', String(id))}`, parameters),
    close: () => end(driver, screen),
  };
}

/** Firefox listens itself, for messages that each begin with their length. */
export async function startFirefox(firefox: string, proxy: string): Promise<Driver> {
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  const settings = {
    'marionette.port': 0,
    // Its own listeners would otherwise keep the back key from bringing pages back as they were.
    'docshell.shistory.bfcache.allow_unload_listeners': true,
  };
  const lines = Object.entries(settings).map(([name, value]) => `user_pref("${name}", ${value});`);
  writeFileSync(join(profile, 'user.js'), lines.join('\n'));
  const browser = launch(firefox, ['--headless', '--marionette', '--no-remote', '--profile', profile], {
    stdio: 'ignore',
  });
  const port = await persist(() => Number(readFileSync(join(profile, 'MarionetteActivePort'), 'utf8')));
  const socket = connect(port, 'localhost').setEncoding('utf8');

  async function receive() {
    for (let text = ''; ; ) {
      text += (await once(socket, 'data'))[0];
      try {
        return JSON.parse(text.replace(/^\d+:/, ''));
      } catch {
        // The rest is on its way.
      }
    }
  }

  async function send(name: string, parameters: object) {
    const message = JSON.stringify([0, 0, `WebDriver:${name}`, parameters]);
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const [, , error, result] = await receive();
    if (error) throw new Error(error.message);
    return result.value;
  }

  // It begins by telling its name.
  await receive();
  await send('NewSession', {proxy: proxyAt(proxy)});
  return {
    send: (command, parameters = {}) => send(commands[command][1], parameters),
    async close() {
      await end(browser);
      rmSync(profile, {recursive: true});
    },
  };
}

async function findFreePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const {port} = server.address() as AddressInfo;
  server.close();
  return port;
}

async function end(...programs: ChildProcess[]): Promise<void> {
  for (const program of programs) {
    program.kill();
    await once(program, 'exit');
  }
}
