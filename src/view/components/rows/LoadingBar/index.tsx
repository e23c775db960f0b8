/*
 * Draws a rounded placeholder bar, with a moving highlight unless reduced motion is on. Sizes come
 * from presets or from explicit numbers, and some defaults build on other props: the radius on the
 * height, the background on the first colour. The caller's `style` comes last and wins over the
 * computed look.
 */
import {Platform, StyleSheet, View, type ViewProps} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import theme, {BASE_SPACING_UNIT, type ColorName} from '#/view/styles/theme';
import {Shimmer} from './Shimmer';
import type {ShimmerColors} from './types';

export interface LoadingBarProps extends ViewProps {
  /**
   * By default 200 when `wide`, 80 when `narrow`, else 120. `fullWidth` wins even over an explicit
   * number.
   */
  width?: number;
  height?: number;
  /**
   * Beats `narrow` for the width only: with both set, the bar is 200 by 12.
   */
  wide?: boolean;
  narrow?: boolean;
  fullWidth?: boolean;
  /**
   * Half the height by default, so a bar 16 high gets 8 and round ends.
   */
  borderRadius?: number;
  /** In spacing units. */
  spacingBottom?: number;
  backgroundColor?: ColorName;
  colors?: ShimmerColors;
}

/** Phones show pale greys weaker than browsers do. */
export const SHIMMER_COLORS: ShimmerColors =
  Platform.OS === 'web'
    ? ['lighterGrayEEE', 'lightGrayDF', 'lighterGrayEEE']
    : ['lighterGrayDF', 'lightGray', 'lighterGrayDF'];

/** Stands where something will be, while its data loads. */
export function LoadingBar({
  wide,
  narrow,
  fullWidth,
  width = wide ? 200 : narrow ? 80 : 120,
  height = narrow ? 12 : 16,
  borderRadius = height / 2,
  spacingBottom = 0,
  colors = SHIMMER_COLORS,
  backgroundColor = colors[0],
  style,
  ...props
}: LoadingBarProps) {
  const isMotionReduced = useReducedMotion();
  const look = {
    backgroundColor: theme.colors[backgroundColor],
    borderRadius,
    height,
    marginBottom: spacingBottom * BASE_SPACING_UNIT,
    width: fullWidth ? ('100%' as const) : width,
  };
  return (
    <View aria-hidden {...props} style={[styles.bar, look, style]}>
      {!isMotionReduced && <Shimmer colors={colors} width={fullWidth ? undefined : width} />}
    </View>
  );
}

/**
 * Without the clipping, the highlight would show beside the bar at the start and end of its pass.
 */
const styles = StyleSheet.create({
  bar: {maxWidth: '100%', overflow: 'hidden'},
});
