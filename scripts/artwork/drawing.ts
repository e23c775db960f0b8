import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {icons} from '@iconify-json/fluent-emoji-flat';
import {Resvg} from '@resvg/resvg-js';
import theme, {type ColorName} from '../../src/view/styles/theme';
import {fontFolder} from './folders';

/** A piece of SVG in units of its own. `fitted` brings it to its place and size. */
export type Drawing = string;
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}
export interface Picture {
  width: number;
  height: number;
  drawing: Drawing;
}

const {colors} = theme;
const font = {
  fontFiles: [join(fontFolder, 'HKNova-MediumNarrow.ttf')],
  loadSystemFonts: false,
  defaultFontFamily: 'Sofia Sans Semi Condensed',
};

const svgOf = ({width, height, drawing}: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;

/** The PNG file of a picture; screens with fine pixels need twice the size that it is drawn in. */
export const renderPicture = (picture: Picture, scale = 2) =>
  new Resvg(svgOf(picture), {fitTo: {mode: 'zoom', value: scale}, font}).render().asPng();

/** The middle part of an area. */
export function inner(area: Area, share: number): Area {
  const [width, height] = [area.width * share, area.height * share];
  return {x: area.x + (area.width - width) / 2, y: area.y + (area.height - height) / 2, width, height};
}

/** Draws as large as an area allows, in its middle. What counts is the ink, not the box it was drawn in. */
export function fitted(drawing: Drawing, area: Area): Drawing {
  const ink = new Resvg(svgOf({width: 1000, height: 1000, drawing}), {font}).getBBox();
  if (!ink) throw new Error('There is nothing to draw');
  const scale = Math.min(area.width / ink.width, area.height / ink.height);
  const x = area.x + (area.width - ink.width * scale) / 2 - ink.x * scale;
  const y = area.y + (area.height - ink.height * scale) / 2 - ink.y * scale;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;
}

/** A thing of the colour set, by its name there. */
export function thing(name: string): Drawing {
  const drawing = icons.icons[name]?.body;
  if (!drawing) throw new Error(`The set has no "${name}"`);
  return drawing;
}

/** A sign of the icon set, by its file: "bold/check-bold". Its box of 256 units is kept. */
export function sign(file: string, color: ColorName): Drawing {
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/${file}.svg`, 'utf8');
  const path = svg.replace(/^<svg[^>]*>|<\/svg>$/g, '');
  return `<g fill="${colors[color]}">${path}</g>`;
}

export const disc = (area: Area, color: ColorName): Drawing =>
  `<circle cx="${area.x + area.width / 2}" cy="${area.y + area.height / 2}" r="${area.width / 2}" fill="${colors[color]}"/>`;

export const box = ({x, y, width, height}: Area, color: ColorName, radius = 0): Drawing =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${colors[color]}"/>`;

export const line = (path: string, color: ColorName, width: number): Drawing =>
  `<path d="${path}" fill="none" stroke="${colors[color]}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A line of letters whose capitals stand in the middle of the height. */
export const lettering = (text: string, area: Area, color: ColorName, size: number, spacing = 0): Drawing =>
  `<text x="${area.x + area.width / 2 + spacing / 2}" y="${area.y + area.height / 2 + size * 0.35}" text-anchor="middle" font-family="${font.defaultFontFamily}" font-weight="600" font-size="${size}" letter-spacing="${spacing}" fill="${colors[color]}">${text}</text>`;
