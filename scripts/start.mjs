import {run} from './run.mjs';

/** Opens the application in the browser on the development back-end; further words go to Expo. */
const {code} = await run(`expo start --web ${process.argv.slice(2).join(' ')}`, {isShown: true});
process.exit(code);
