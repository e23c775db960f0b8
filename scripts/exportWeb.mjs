import {run} from './run.mjs';

/** Builds the web site into a folder, together with the headers that its host has to send. */
export async function exportWeb(folder, {hasSourceMaps = false, ...options} = {}) {
  const words = hasSourceMaps ? '--source-maps' : '';
  const site = await run(`expo export --platform web --output-dir ${folder} ${words}`, options);
  return site.code === 0 ? run(`tsx scripts/webHost/write.ts ${folder}`, options) : site;
}
