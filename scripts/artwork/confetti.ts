import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import theme, {type ColorName} from '../../src/view/styles/theme';
import {assetFolder} from './folders';

const FRAMES_A_SECOND = 60;
const LAST_FRAME = 170;
const SIZE = 1000;
const PIECES = 80;

const colors: ColorName[] = ['blue', 'richYellow', 'lightBlue', 'pink', 'green', 'lightGreen'];

/** Chance that falls the same way at every run, so that the same script gives the same file. */
let seed = 7;
const chance = (from: number, to: number) => {
  seed = (seed * 16807) % 2147483647;
  return Math.round(from + ((to - from) * seed) / 2147483647);
};

type Easing = 'even' | 'slowing' | 'gaining' | 'both';
const curves: Record<Easing, [x1: number, y1: number, x2: number, y2: number]> = {
  even: [0.33, 0.33, 0.67, 0.67],
  slowing: [0.1, 0.6, 0.5, 1],
  gaining: [0.4, 0, 0.85, 0.75],
  both: [0.4, 0, 0.6, 1],
};
const still = (value: number | number[]) => ({a: 0, k: value});
/** A value that moves through key frames; each easing leads to the next one. */
const moving = (...frames: [frame: number, value: number[], easing?: Easing][]) => ({
  a: 1,
  k: frames.map(([t, s, easing]) => {
    if (!easing) return {t, s};
    const [x1, y1, x2, y2] = curves[easing];
    return {t, s, o: {x: [x1], y: [y1]}, i: {x: [x2], y: [y2]}};
  }),
});

const colorOf = (name: ColorName) =>
  [1, 3, 5].map(
    at => Math.round((Number.parseInt(theme.colors[name].slice(at, at + 2), 16) / 255) * 100) / 100,
  );

/** One piece: thrown up and out from below the middle, then tumbling down and fading. */
function piece(_: unknown, index: number) {
  const start = chance(0, 8);
  const top = start + chance(26, 40);
  // Most pieces stay on a narrow screen, some fly far enough for a wide one.
  const landing = 500 + Math.round((chance(-100, 100) * chance(18, 48)) / 10);
  const peak = chance(170, 520);
  const turn = chance(-500, 500);
  const tumble = chance(24, 40);
  const tumbles = Math.ceil((LAST_FRAME - start) / tumble);
  const isRound = index % 4 === 0;

  return {
    ty: 4,
    ind: index + 1,
    ip: start,
    op: LAST_FRAME,
    st: 0,
    ks: {
      o: moving([LAST_FRAME - 40, [100], 'even'], [LAST_FRAME - 4, [0]]),
      r: moving([start, [chance(0, 180)], 'slowing'], [LAST_FRAME, [turn]]),
      p: {
        s: true,
        x: moving([start, [500], 'slowing'], [LAST_FRAME, [landing]]),
        y: moving(
          [start, [640], 'slowing'],
          [top, [peak], 'gaining'],
          [LAST_FRAME, [peak + chance(450, 800)]],
        ),
      },
      s: moving(
        [start, [100, chance(-90, 90), 100], 'slowing'],
        ...Array.from({length: tumbles}, (_, turned): [number, number[], Easing] => [
          start + chance(6, 10) + turned * tumble,
          [100, turned % 2 ? -100 : 100, 100],
          'both',
        ]),
      ),
    },
    shapes: [
      isRound
        ? {ty: 'el', p: still([0, 0]), s: still([15, 15])}
        : {ty: 'rc', p: still([0, 0]), s: still([chance(10, 14), chance(16, 24)]), r: still(2)},
      {ty: 'fl', c: still([...colorOf(colors[index % colors.length]!), 1]), o: still(100), r: 1},
    ],
  };
}

/** Makes the burst that celebrates. It is square and filled up to the window's edges, so its middle always shows. */
export function makeConfetti() {
  const folder = join(assetFolder, 'animations');
  mkdirSync(folder, {recursive: true});
  const animation = {
    v: '5.7.8',
    fr: FRAMES_A_SECOND,
    ip: 0,
    op: LAST_FRAME,
    w: SIZE,
    h: SIZE,
    ddd: 0,
    assets: [],
    layers: Array.from({length: PIECES}, piece),
  };
  writeFileSync(join(folder, 'confetti.json'), `${JSON.stringify(animation)}\n`);
}
