import {copyFileSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {Readable} from 'node:stream';
import {text} from 'node:stream/consumers';
import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import {SVGIcons2SVGFontStream} from 'svgicons2svgfont';
import {ICON_MAP} from '../../src/view/components/icons/iconMap';
import {fontFolder} from './folders';
import {formats} from './textFonts';

const phosphor = 'node_modules/@phosphor-icons/core';

/** Drawings of the icons whose own name, its underscores as dashes, is no drawing of the set. */
const drawings: Record<string, string> = {
  account_link: 'link-simple',
  account_routing: 'hash',
  apple: 'orange',
  application: 'clipboard-text',
  box: 'package',
  building: 'building-office',
  card_activate: 'contactless-payment',
  cart: 'shopping-cart',
  chair: 'armchair',
  check_small: 'check',
  circle_arrow_right: 'arrow-circle-right',
  circle_check: 'check-circle',
  circle_check_knockout: 'check-circle',
  circle_clock: 'clock',
  circle_dollar: 'currency-circle-dollar',
  circle_email: 'envelope-simple',
  circle_empty: 'circle',
  circle_exclamation: 'warning-circle',
  circle_plus: 'plus-circle',
  circle_smile: 'smiley',
  circle_smile_love: 'smiley-wink',
  circle_smile_ok: 'smiley-meh',
  circle_smile_sad: 'smiley-sad',
  circle_smile_verysad: 'smiley-x-eyes',
  circle_x: 'x-circle',
  circle_x_knockout: 'x-circle',
  credit_debt: 'credit-card',
  dashboard_desktop: 'house',
  documents: 'files',
  dollar: 'currency-dollar',
  download: 'download-simple',
  envelope: 'envelope-simple',
  error_severe: 'warning-octagon',
  exclamation: 'exclamation-mark',
  expand: 'arrows-out',
  eye_secure: 'eye-slash',
  fork: 'fork-knife',
  freeze_off: 'sun',
  freeze_on: 'snowflake',
  fuel: 'gas-pump',
  gamecontroller: 'game-controller',
  globe: 'globe-simple',
  handsoap: 'hand-soap',
  hanger: 'coat-hanger',
  help: 'question',
  house: 'house-line',
  id_face_off: 'scan',
  id_face_on: 'scan-smiley',
  id_touch_off: 'fingerprint-simple',
  id_touch_on: 'fingerprint',
  interest: 'percent',
  investments: 'chart-bar',
  loans: 'bank',
  logout: 'sign-out',
  medicine: 'pill',
  onlineform: 'list-checks',
  paintbrush: 'paint-brush',
  parking: 'letter-circle-p',
  password_reset: 'lock-key',
  pawprint: 'paw-print',
  payment_none: 'calendar-x',
  payments: 'calendar-check',
  pencil: 'pencil-simple',
  pending: 'hourglass',
  phone: 'device-mobile',
  phone_circle: 'phone',
  plane: 'airplane',
  questionmark: 'question',
  refresh: 'arrow-clockwise',
  rewards: 'gift',
  search: 'magnifying-glass',
  settings: 'gear-six',
  share_android: 'share-network',
  share_ios: 'export',
  speech: 'chat-circle-dots',
  statement: 'file-text',
  telephone: 'phone',
  tollticket: 'road-horizon',
  train: 'train-simple',
  transfer: 'arrows-left-right',
  user_tree: 'tree-structure',
  waterdrop: 'drop',
  windex: 'spray-bottle',
  zent_nav: 'target',
};

/** Signs that point or confirm are bold, so that they hold their own beside text; things are regular. */
const boldSigns = /^(arrow_|caret_|check|exclamation|x$)/;

function drawingOf(iconName: string) {
  const name = iconName.replace(/^ic_/, '').replace(/-[12]$/, '');
  const drawing = drawings[name] ?? name.replaceAll('_', '-');
  if (name.endsWith('_knockout')) return `fill/${drawing}-fill`;
  return boldSigns.test(name) ? `bold/${drawing}-bold` : `regular/${drawing}`;
}

/**
 * The drawings fill a box of one em. A fifth of it lies below the base line: so every icon size of the
 * application splits into whole pixels, and the glyph stands in the middle of its line.
 */
const box = {fontHeight: 1000, ascent: 800, descent: 200};

/** Makes the icon font from the table of icon names. */
export async function makeIconFont() {
  const font = new SVGIcons2SVGFontStream({fontName: 'tovra-ui-font', normalize: true, ...box});
  for (const [name, glyph] of ICON_MAP) {
    const drawing = Readable.from([readFileSync(join(phosphor, 'assets', `${drawingOf(name)}.svg`))]);
    font.write(Object.assign(drawing, {metadata: {name, unicode: [glyph]}}));
  }
  font.end();

  // A fixed date: the same drawings give the same file.
  const options = {ts: 0, description: 'Icons of the application', url: 'https://phosphoricons.com'};
  const made = withoutLineGap(Buffer.from(svg2ttf(await text(font), options).buffer));
  const glyphs = [...ICON_MAP.values()].join('');
  for (const [targetFormat, ending] of formats) {
    const file = await subsetFont(made, glyphs, {targetFormat});
    writeFileSync(join(fontFolder, `tovra-ui-font.${ending}`), file);
  }
  copyFileSync(join(phosphor, 'LICENSE'), join(fontFolder, 'LICENSE-tovra-ui-font.txt'));
}

/** The font maker adds a gap of 9 % under each line, which would push the glyphs off the middle. */
function withoutLineGap(font: Buffer) {
  const LINE_GAP = 72;
  const entry = font.indexOf('OS/2');
  font.writeInt16BE(0, font.readUInt32BE(entry + 8) + LINE_GAP);
  return font;
}
