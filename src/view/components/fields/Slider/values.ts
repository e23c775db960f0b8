import {SNAP_TOLERANCE} from './constants';

export interface Range {
  minValue: number;
  maxValue: number;
}

interface SliderValues extends Range {
  currentValue: number;
  /** In order of priority. */
  pivotValues: readonly number[];
}

export const isInOrder = ({maxValue, minValue}: Range) => minValue < maxValue;

/** The nearest value within the range; one that is no number counts as the lowest. */
export const limitToRange = (value: number, {maxValue, minValue}: Range) =>
  value >= maxValue ? maxValue : value > minValue ? value : minValue;

/** How far along the range a value lies, from 0 to 1. */
export const shareOf = (value: number, range: Range) =>
  isInOrder(range) ? (limitToRange(value, range) - range.minValue) / (range.maxValue - range.minValue) : 0;

export const shouldSnap = ({
  currentValue,
  maxValue,
  minValue,
  targetValue,
}: Range & {currentValue: number; targetValue: number}) =>
  Math.abs(targetValue - currentValue) / (maxValue - minValue) < SNAP_TOLERANCE;

/** The value that a point on the track stands for: an end or a pivot near by, else the nearest whole number. */
export function getSnapValue({currentValue, maxValue, minValue, pivotValues}: SliderValues): number {
  const near = [maxValue, minValue, ...pivotValues].find(targetValue =>
    shouldSnap({currentValue, maxValue, minValue, targetValue}),
  );
  return near ?? limitToRange(Math.round(currentValue), {maxValue, minValue});
}

/**
 * The value one step on, for keys and screen readers. Steps end on whole numbers and pass over no pivot; they
 * don't stick to anything, or a small step would never get away.
 */
export function getNextValue({
  currentValue,
  maxValue,
  minValue,
  pivotValues,
  step,
}: SliderValues & {step: number}): number {
  const round = step > 0 ? Math.floor : Math.ceil;
  const target = limitToRange(round(currentValue) + step, {maxValue, minValue});
  const passed = pivotValues.filter(pivot =>
    step > 0 ? pivot > currentValue && pivot < target : pivot < currentValue && pivot > target,
  );
  return step > 0 ? Math.min(target, ...passed) : Math.max(target, ...passed);
}
