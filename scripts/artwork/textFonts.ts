import {copyFileSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import subsetFont from 'subset-font';
import {fontFolder} from './folders';

const sofia = 'node_modules/@expo-google-fonts/sofia-sans-semi-condensed';
const nunito = 'node_modules/@expo-google-fonts/nunito';

/** Phones read TrueType only; the browser's format weighs a third. */
export const formats = [
  ['truetype', 'ttf'],
  ['woff2', 'woff2'],
] as const;

/** The faces by the name of their file. */
const faces = {
  'HKNova-LightNarrow': join(sofia, '300Light/SofiaSansSemiCondensed_300Light.ttf'),
  'HKNova-Narrow': join(sofia, '400Regular/SofiaSansSemiCondensed_400Regular.ttf'),
  'HKNova-MediumNarrow': join(sofia, '600SemiBold/SofiaSansSemiCondensed_600SemiBold.ttf'),
  'MaaxRounded-Medium': join(nunito, '700Bold/Nunito_700Bold.ttf'),
};

const charactersFrom = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({length: last - first + 1}, (_, index) => first + index));

/** Every letter that a member's name may need in a language with Latin letters, and the signs of our texts. */
const characters = [
  charactersFrom(0x20, 0x7e),
  charactersFrom(0xa0, 0x17f),
  'ȘșȚțẞ',
  '–—‘’‚“”„†•●…‰‹›€™−',
].join('');

/** Tabular figures keep an amount still while it changes under the finger. */
const keepFeatures = ['calt', 'ccmp', 'kern', 'liga', 'locl', 'mark', 'tnum'];

/** Cuts the text fonts down to what the application writes. */
export async function makeTextFonts() {
  for (const [name, source] of Object.entries(faces)) {
    const font = readFileSync(source);
    for (const [targetFormat, ending] of formats) {
      const cut = await subsetFont(font, characters, {targetFormat, keepFeatures});
      writeFileSync(join(fontFolder, `${name}.${ending}`), cut);
    }
  }
  copyFileSync(join(sofia, 'LICENSE_FONT'), join(fontFolder, 'LICENSE-HKNova.txt'));
  copyFileSync(join(nunito, 'LICENSE_FONT'), join(fontFolder, 'LICENSE-MaaxRounded.txt'));
}
