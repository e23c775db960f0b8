/*
 * Holds the geometry that the native and the web ring both draw, so that the two look alike. Sizes
 * are in view box units, not in pixels on the screen.
 */
import theme from '#/view/styles/theme';

export interface ProgressRingProps {
  /** Percent. */
  progress: number;
}

export const RING_SIZE = 80;
export const VIEW_BOX = '0 0 86 86';

const RADIUS = 37;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const circle = {cx: 43, cy: 43, fill: 'none', r: RADIUS};
const gray = theme.colors.lighterGrayDF;

export const track = {...circle, stroke: gray, strokeWidth: 6};

/** Starts at the top and runs clockwise. */
export function arcOf(progress: number) {
  // At 25 percent the dash is about 58.1 long and the gap 174.4, together one full turn of 232.5.
  const length = (progress / 100) * CIRCUMFERENCE;
  return {
    ...circle,
    stroke: theme.colors.green,
    strokeDasharray: `${length} ${CIRCUMFERENCE - length}`,
    strokeDashoffset: CIRCUMFERENCE / 4,
    strokeLinecap: 'round',
    strokeWidth: 9,
  } as const;
}

/** Eight points, made round by a line around them. */
export const star = {
  fill: gray,
  points: Array.from({length: 16}, (_, index) => {
    const angle = (index * Math.PI) / 8;
    // Even points lie outside, odd ones inside: index 4 gives "59.5,43.0".
    const distance = index % 2 === 0 ? 17 : 11;
    return `${(42.5 + distance * Math.sin(angle)).toFixed(1)},${(43 - distance * Math.cos(angle)).toFixed(1)}`;
  }).join(' '),
  stroke: gray,
  strokeLinejoin: 'round',
  strokeWidth: 4,
} as const;
