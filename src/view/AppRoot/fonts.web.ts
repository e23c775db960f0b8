import {firstScreen} from '#/services/firstScreen';
import {logError} from '#/services/logger';

/** Addresses of the font files by family. */
const textFonts = {
  'HKNova-Narrow': require('#/view/styles/fonts/HKNova-Narrow.woff2'),
  'HKNova-MediumNarrow': require('#/view/styles/fonts/HKNova-MediumNarrow.woff2'),
};
const laterFonts = {'HKNova-LightNarrow': require('#/view/styles/fonts/HKNova-LightNarrow.woff2')};
const iconFont: string = require('#/view/styles/fonts/tovra-ui-font.woff2');
const roundFont: string = require('#/view/styles/fonts/MaaxRounded-Medium.woff2');

/**
 * Nobody waits for the fonts. Texts show at once in a font of the system (`public/index.html`), and change when
 * theirs is here. Icons have none to show in. The rounded font comes when a text wants it.
 */
export async function loadFonts(): Promise<void> {
  add('tovra-ui-font', iconFont).load().catch(logError);
  add('MaaxRounded-Medium', roundFont);
  load(textFonts);
  firstScreen.then(() => load(laterFonts));
}

function add(family: string, file: string) {
  const font = new FontFace(family, `url(${file})`, {display: 'block'});
  document.fonts.add(font);
  return font;
}

function load(fonts: Record<string, string>): void {
  for (const [family, file] of Object.entries(fonts)) {
    new FontFace(family, `url(${file})`).load().then(font => document.fonts.add(font), logError);
  }
}
