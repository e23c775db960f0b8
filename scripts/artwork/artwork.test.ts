import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import subsetFont from 'subset-font';
import {logoNames, logoPath} from '#/mocks/logoNames';
import {ICON_MAP} from '#/view/components/icons/iconMap';
import {imageFileNames} from '#/view/styles/imageFileNames';
import {fontFolder, pictureFolder} from './folders';

/** The characters that a font file has an outline for, read from its table of characters. */
async function charactersOf(file: string) {
  const font = await subsetFont(readFileSync(join(fontFolder, file)), everyCharacter, {
    targetFormat: 'truetype',
  });
  const tableAt = (tag: string) => font.readUInt32BE(font.indexOf(tag, 12, 'latin1') + 8);
  const cmap = tableAt('cmap');
  const characters = new Set<string>();
  for (let record = 0; record < font.readUInt16BE(cmap + 2); record++) {
    const map = cmap + font.readUInt32BE(cmap + 8 + record * 8);
    if (font.readUInt16BE(map) !== 4) continue;
    const segments = font.readUInt16BE(map + 6);
    for (let segment = 0; segment < segments; segment += 2) {
      const last = font.readUInt16BE(map + 14 + segment);
      const first = font.readUInt16BE(map + 16 + segments + segment);
      for (let code = first; code <= last && code < 0xffff; code++) characters.add(String.fromCharCode(code));
    }
  }
  return characters;
}
const everyCharacter = String.fromCharCode(...Array.from({length: 0xf000}, (_, code) => code));

/** All texts, and letters that the names of members and merchants bring. */
const writtenCharacters = new Set(
  readdirSync('src/copy')
    .map(name => readFileSync(join('src/copy', name), 'utf8'))
    .concat('•\u00a0ÉéñŁșğ')
    .join('')
    .replace(/\s/g, ''),
);

test.each(readdirSync(fontFolder).filter(name => /^(HKNova|Maax).*\.(ttf|woff2)$/.test(name)))(
  '%s can write every text of the application',
  async file => {
    const characters = await charactersOf(file);
    expect([...writtenCharacters].filter(character => !characters.has(character))).toEqual([]);
  },
);

test.each(['tovra-ui-font.ttf', 'tovra-ui-font.woff2'])('%s has a glyph for every icon name', async file => {
  const characters = await charactersOf(file);
  expect([...ICON_MAP].filter(([, glyph]) => !characters.has(glyph))).toEqual([]);
});

test('every picture that the application names is there', () => {
  const names = [...Object.values(imageFileNames).map(decodeURIComponent), ...logoNames.map(logoPath)];
  expect(names.filter(name => !existsSync(join(pictureFolder, name)))).toEqual([]);
});
