import theme, {type ColorName} from '#/view/styles/theme';

/** The bar's colour, the highlight's, the bar's. */
export type ShimmerColors = readonly [ColorName, ColorName, ColorName];

export interface ShimmerProps {
  colors: ShimmerColors;
  /** The bar's width in pixels; absent when it fills its parent. */
  width?: number;
}

/** The highlight takes this long to pass, then rests before it passes again. */
export const PASS_MS = 1400;
export const REST_MS = 200;
export const HIGHLIGHT_OPACITY = 0.25;
export const gradientOf = (colors: ShimmerColors) =>
  `linear-gradient(90deg, ${colors.map(color => theme.colors[color]).join(', ')})`;
