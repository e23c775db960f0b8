import {run} from './run.mjs';

/** Builds the program for both kinds of phones as plain script, which the simulated phone runs. */
export const exportPhones = folder =>
  run(`expo export --platform ios --platform android --no-bytecode --source-maps --output-dir ${folder}`);
