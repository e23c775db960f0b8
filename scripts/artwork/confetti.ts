import type {ColorName} from '../../src/view/styles/theme';
import {
  chanceFrom,
  ellipse,
  type Frame,
  filled,
  type Layer,
  moving,
  rectangle,
  saveAnimation,
  still,
} from './lottie';

const LAST_FRAME = 170;
const SIZE = 1000;
const PIECES = 80;

const colors: ColorName[] = ['blue', 'richYellow', 'lightBlue', 'pink', 'green', 'lightGreen'];

const chance = chanceFrom(7);

/** One piece: thrown up and out from below the middle, then tumbling down and fading. */
function thrownPiece(_: unknown, index: number): Layer {
  const start = chance(0, 8);
  const top = start + chance(26, 40);
  // Most pieces stay on a narrow screen, some fly far enough for a wide one.
  const landing = 500 + Math.round((chance(-100, 100) * chance(18, 48)) / 10);
  const peak = chance(170, 520);
  const turn = chance(-500, 500);
  const tumble = chance(24, 40);
  const tumbles = Math.ceil((LAST_FRAME - start) / tumble);

  return {
    ind: index + 1,
    ip: start,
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
        ...Array.from(
          {length: tumbles},
          (_, turned): Frame => [
            start + chance(6, 10) + turned * tumble,
            [100, turned % 2 ? -100 : 100, 100],
            'both',
          ],
        ),
      ),
    },
    shapes: [
      index % 4 === 0 ? ellipse(15) : rectangle(chance(10, 14), chance(16, 24), 2),
      filled(colors[index % colors.length]!),
    ],
  };
}

/** A piece that sways about its place; all of them lie closer together towards the middle. */
function swayingPiece(_: unknown, index: number): Layer {
  const distance = 40 + 440 * (index / PIECES) ** 0.7;
  // The golden angle keeps neighbours apart.
  const x = Math.round(500 + distance * Math.cos(index * 2.4));
  const y = Math.round(500 + distance * Math.sin(index * 2.4));
  const turn = chance(0, 180);
  return {
    ind: index + 1,
    ks: {
      o: still(60),
      p: moving(
        [0, [x, y], 'both'],
        [CALM_LAST_FRAME / 2, [x + chance(-10, 10), y + chance(8, 20)], 'both'],
        [CALM_LAST_FRAME, [x, y]],
      ),
      r: moving([0, [turn], 'even'], [CALM_LAST_FRAME, [turn + (index % 2 ? 180 : -180)]]),
    },
    shapes: [index % 4 === 0 ? ellipse(6) : rectangle(5, 9, 1), filled(colors[index % colors.length]!)],
  };
}
const CALM_LAST_FRAME = 180;

/**
 * Makes the burst that celebrates, and the calm pieces behind congratulations. Both are square and filled up to the
 * edges of their place, so their middle always shows.
 */
export function makeConfetti() {
  const square = {height: SIZE, width: SIZE};
  saveAnimation('confetti', {
    ...square,
    framesASecond: 60,
    lastFrame: LAST_FRAME,
    layers: Array.from({length: PIECES}, thrownPiece),
  });
  saveAnimation('congratulations', {
    ...square,
    framesASecond: 30,
    lastFrame: CALM_LAST_FRAME,
    layers: Array.from({length: PIECES}, swayingPiece),
  });
}
