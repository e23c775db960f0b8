import {useContext, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import {toWholeCents} from '#/services/money';
import {ScrollLockContext} from '#/view/components/layout/ScrollLockContext';
import {hapticTick} from '#/view/components/press/hapticTick';
import type {ColorName} from '#/view/styles/theme';
import {DEFAULT_COLOR, TOUCH_HEIGHT} from './constants';
import {SliderDrawing} from './SliderDrawing';
import {useDrag} from './useDrag';
import {useKeys} from './useKeys';
import {getNextValue, getSnapValue, isInOrder, limitToRange, shareOf} from './values';

export interface SliderProps {
  minValue?: number;
  /** Must be above `minValue`, or the slider cannot be moved. */
  maxValue?: number;
  /** Shown at the nearer end when it lies outside the range. */
  value?: number;
  /** Amounts that the value sticks to, in order of priority. */
  pivotValues: readonly number[];
  /** Of the thumb and of the track before it. */
  color?: ColorName;
  /** Gets each new value. Hand it back as `value`. */
  onChange: (value: number) => void;
  /** Gets the value of a press on the track, before `onChange`. */
  onPressIn?: (value: number) => void;
  /** Called once the last value has been taken in. */
  onSlidingComplete?: () => void;
  trackingLocation?: string;
  /** What screen readers call the amount. */
  accessibilityLabel?: string;
}

/**
 * Chooses an amount of dollars. While it moves it draws its own value, so that it follows the finger however busy
 * its caller is; at rest it shows the caller's.
 */
export function Slider({
  accessibilityLabel = copy.amount,
  color = DEFAULT_COLOR,
  maxValue = 0,
  minValue = 0,
  onChange,
  onPressIn,
  onSlidingComplete,
  pivotValues,
  trackingLocation,
  value = 0,
}: SliderProps) {
  const {setScrollLock} = useContext(ScrollLockContext);
  const [slide, setSlide] = useState<{value: number; isOver: boolean} | null>(null);
  /** The latest value of the slide, which may not have been drawn yet. */
  const latest = useRef<number | null>(null);

  const range = {maxValue, minValue};
  const pivots = pivotValues.map(toWholeCents);
  const held = slide?.value ?? toWholeCents(limitToRange(value, range));
  const share = shareOf(held, range);

  const change = (next: number) => {
    if (pivots.includes(next) && next !== (latest.current ?? held)) hapticTick();
    latest.current = next;
    setSlide({isOver: false, value: next});
    onChange(next);
  };
  const valueAt = (place: number) => {
    const currentValue = minValue + place * (maxValue - minValue);
    return toWholeCents(getSnapValue({...range, currentValue, pivotValues: pivots}));
  };
  const eventOf = (updatedValue: number) => ({
    location: trackingLocation,
    maxPaymentValue: maxValue,
    minPaymentValue: minValue,
    trigger: 'payment_slider',
    updatedValue,
  });
  const end = (isSlide: boolean) => {
    setScrollLock(false);
    const last = latest.current;
    if (last === null) return;
    latest.current = null;
    if (isSlide) analyticsEvents.PAYMENT_SLIDER_CHANGE_END.record(eventOf(last));
    // Once more: a caller that has not drawn the last move yet would otherwise complete with the one before.
    onChange(last);
    setSlide({isOver: true, value: last});
  };

  const complete = useEffectEvent(() => {
    setSlide(null);
    onSlidingComplete?.();
  });
  useEffect(() => {
    if (slide?.isOver) complete();
  }, [slide]);

  const leave = useEffectEvent(() => {
    if (latest.current === null) return;
    setScrollLock(false);
    onSlidingComplete?.();
  });
  useEffect(() => () => leave(), []);

  const isEnabled = isInOrder(range);
  const drag = useDrag({
    isEnabled,
    onEnd: end,
    onMove: place => change(valueAt(place)),
    onPressTrack: place => {
      const next = valueAt(place);
      analyticsEvents.ON_PRESS.record(eventOf(next));
      onPressIn?.(next);
      change(next);
    },
    onStart: () => setScrollLock(true),
    share,
  });
  const keys = useKeys({
    largeStep: Math.max(1, Math.round((maxValue - minValue) / 10)),
    onEnd: () => end(true),
    onStep: step => {
      if (!isEnabled) return;
      const currentValue = latest.current ?? held;
      if (step === 'start') change(toWholeCents(minValue));
      else if (step === 'end') change(toWholeCents(maxValue));
      else change(toWholeCents(getNextValue({...range, currentValue, pivotValues: pivots, step})));
    },
  });
  return (
    <View
      {...drag}
      {...keys}
      accessible
      aria-disabled={!isEnabled}
      aria-label={accessibilityLabel}
      aria-valuemax={maxValue}
      aria-valuemin={minValue}
      aria-valuenow={held}
      aria-valuetext={formatDollarsDisplay(held)}
      role="slider"
      style={styles.slider}
      tabIndex={0}
    >
      <SliderDrawing {...range} color={color} pivotValues={pivotValues} share={share} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {
    borderRadius: TOUCH_HEIGHT / 2,
    height: TOUCH_HEIGHT,
    // Fingers get more than what is drawn, and the page around it does not move for that.
    marginVertical: -6,
    width: '100%',
    ...(Platform.OS === 'web' &&
      ({cursor: 'pointer', touchAction: 'pan-y', userSelect: 'none'} as unknown as ViewStyle)),
  },
});
