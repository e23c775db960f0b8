import {tsImport} from 'tsx/esm/api';
import {run} from './run.mjs';

/**
 * Opens the application in the browser; further words go to Expo. Sample members are answered within the page. What
 * else it asks goes to the test server, by the address of `TOVRA_API_DEV`; one that runs already is left alone.
 */
const {startTestServer} = await tsImport('../testServer/server.ts', import.meta.url);
await startTestServer({port: 5000}).catch(({message}) =>
  console.log(`No test server of our own: ${message}`),
);

const {BROWSER, DISPLAY, WAYLAND_DISPLAY, WSL_DISTRO_NAME} = process.env;
const canOpenBrowser = process.platform !== 'linux' || DISPLAY || WAYLAND_DISPLAY || WSL_DISTRO_NAME;
const {code} = await run(`expo start --web ${process.argv.slice(2).join(' ')}`, {
  isShown: true,
  // Expo ends when it can't open one.
  env: canOpenBrowser || BROWSER ? {} : {BROWSER: 'none'},
});
process.exit(code);
