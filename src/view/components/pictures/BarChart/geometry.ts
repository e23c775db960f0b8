import {PLOT_AREA_HEIGHT} from './constants';

interface Valued {
  value: number;
}

/** A number to draw with: one that cannot be read counts as nothing. */
export const readableNumber = (value: number) => (Number.isFinite(value) ? value : 0);

/** Both ends reach at least to 0, on which the bars stand. */
export function getMaxAndMinValues(data: readonly Valued[]) {
  const values = data.map(({value}) => readableNumber(value));
  return {max: Math.max(0, ...values), min: Math.min(0, ...values)};
}

/** The distance between the ends, and the share of the plot area that bars below zero need under the tracks. */
export function getPositions(data: readonly Valued[]) {
  const {max, min} = getMaxAndMinValues(data);
  const range = max - min;
  return {basis: range === 0 ? 0 : 1 - max / range, range};
}

/** Whole pixels between the foot and the top of a track. */
export const constrainToPlotArea = (pixels: number) =>
  Math.min(PLOT_AREA_HEIGHT, Math.max(0, Math.round(readableNumber(pixels))));

export const getBarHeight = (range: number, value: number) =>
  range === 0 ? 0 : constrainToPlotArea(Math.abs(value / range) * PLOT_AREA_HEIGHT);
