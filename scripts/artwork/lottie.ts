import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import theme, {type ColorName} from '../../src/view/styles/theme';
import {assetFolder} from './folders';

/** The pieces of an animation in the Lottie format. Its keys are short by nature: "a" animated, "k" value, "t" time. */

type Easing = 'even' | 'slowing' | 'gaining' | 'both';
const curves: Record<Easing, [x1: number, y1: number, x2: number, y2: number]> = {
  even: [0.33, 0.33, 0.67, 0.67],
  slowing: [0.1, 0.6, 0.5, 1],
  gaining: [0.4, 0, 0.85, 0.75],
  both: [0.4, 0, 0.6, 1],
};
export type Frame = [frame: number, value: number[], easing?: Easing];

export const still = (value: number | number[]) => ({a: 0, k: value});
/** A value that moves through key frames; each easing leads to the next one. */
export const moving = (...frames: Frame[]) => ({
  a: 1,
  k: frames.map(([t, s, easing]) => {
    if (!easing) return {t, s};
    const [x1, y1, x2, y2] = curves[easing];
    return {t, s, o: {x: [x1], y: [y1]}, i: {x: [x2], y: [y2]}};
  }),
});
type Value = ReturnType<typeof still> | ReturnType<typeof moving>;

const colorOf = (name: ColorName) =>
  [1, 3, 5].map(
    at => Math.round((Number.parseInt(theme.colors[name].slice(at, at + 2), 16) / 255) * 100) / 100,
  );

export const filled = (color: ColorName) => ({
  ty: 'fl',
  c: still([...colorOf(color), 1]),
  o: still(100),
  r: 1,
});
/** A line with round ends. */
export const stroked = (color: ColorName, width: number) => ({
  ty: 'st',
  c: still([...colorOf(color), 1]),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

export const ellipse = (width: number, height = width, [x, y]: [number, number] = [0, 0]) => ({
  ty: 'el',
  p: still([x, y]),
  s: still([width, height]),
});
export const rectangle = (width: number, height: number, radius: number, [x, y] = [0, 0]) => ({
  ty: 'rc',
  p: still([x, y]),
  s: still([width, height]),
  r: still(radius),
});
export const star = (radius: number) => ({
  ty: 'sr',
  sy: 1,
  d: 1,
  pt: still(5),
  p: still([0, 0]),
  r: still(0),
  ir: still(radius * 0.5),
  is: still(10),
  or: still(radius),
  os: still(10),
});
/** Straight lines from point to point. */
export const polyline = (...points: [x: number, y: number][]) => ({
  ty: 'sh',
  ks: still({
    c: false,
    v: points,
    i: points.map(() => [0, 0]),
    o: points.map(() => [0, 0]),
  } as unknown as number[]),
});
/** Draws the line before it bit by bit; `end` goes up to 100. */
export const drawnUpTo = (end: Value) => ({ty: 'tm', s: still(0), e: end, o: still(0), m: 1});

/** Shapes with a look of their own; those named first lie on top. */
export const group = (...items: object[]) => ({
  ty: 'gr',
  it: [
    ...items,
    {ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100)},
  ],
});

interface Transform {
  o?: Value;
  r?: Value;
  p?: Value | {s: true; x: Value; y: Value};
  s?: Value;
}
export interface Layer {
  /** What it moves along with: the `ind` of another layer. */
  parent?: number;
  ind: number;
  ks: Transform;
  /** A layer without shapes only moves others. */
  shapes?: object[];
  /** Frame at which it appears. */
  ip?: number;
}

interface Animation {
  width: number;
  height: number;
  lastFrame: number;
  framesASecond: number;
  /** Those named first lie on top. */
  layers: Layer[];
}

/** Writes an animation that needs no other file. */
export function saveAnimation(name: string, {width, height, lastFrame, framesASecond, layers}: Animation) {
  const folder = join(assetFolder, 'animations');
  mkdirSync(folder, {recursive: true});
  const animation = {
    v: '5.7.8',
    fr: framesASecond,
    ip: 0,
    op: lastFrame,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: layers.map(({ip = 0, shapes, ...layer}) => ({
      ty: shapes ? 4 : 3,
      ip,
      op: lastFrame,
      st: 0,
      ...layer,
      ...(shapes && {shapes}),
    })),
  };
  writeFileSync(join(folder, `${name}.json`), `${JSON.stringify(animation)}\n`);
}

/** Chance that falls the same way at every run, so that the same script gives the same file. */
export function chanceFrom(seed: number) {
  let state = seed;
  return (from: number, to: number) => {
    state = (state * 16807) % 2147483647;
    return Math.round(from + ((to - from) * state) / 2147483647);
  };
}
