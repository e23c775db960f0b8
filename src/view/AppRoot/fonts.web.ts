/** Addresses of the font files by family. The browser fetches one when a text first needs it. */
const textFonts: Record<string, string> = {
  'HKNova-LightNarrow': require('#/view/styles/fonts/HKNova-LightNarrow.woff2'),
  'HKNova-Narrow': require('#/view/styles/fonts/HKNova-Narrow.woff2'),
  'HKNova-MediumNarrow': require('#/view/styles/fonts/HKNova-MediumNarrow.woff2'),
  'MaaxRounded-Medium': require('#/view/styles/fonts/MaaxRounded-Medium.woff2'),
};
const iconFont: string = require('#/view/styles/fonts/tovra-ui-font.woff2');

/** Texts show at once in a font of the system, and change when theirs is here. Icons would be empty boxes. */
export async function loadFonts(): Promise<void> {
  for (const [family, file] of Object.entries(textFonts)) add(family, file, 'swap');
  add('tovra-ui-font', iconFont, 'block');
}

const add = (family: string, file: string, display: FontDisplay) =>
  document.fonts.add(new FontFace(family, `url(${file})`, {display}));
