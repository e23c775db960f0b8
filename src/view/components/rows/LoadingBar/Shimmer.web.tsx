/*
 * Moves the highlight by CSS keyframes. Its shifts are percentages of its own width, which equals
 * the bar's, so the `width` prop is not needed here.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {gradientOf, HIGHLIGHT_OPACITY, PASS_MS, REST_MS, type ShimmerProps} from './types';

/** The browser runs the animation by itself, so a busy start-up does not make it stutter. */
export const Shimmer = ({colors}: ShimmerProps) => (
  <View style={[styles.highlight, {backgroundImage: gradientOf(colors)} as ViewStyle]} />
);

/**
 * 1400 of 1600 ms gives 87.5%. From there to 100% the highlight stays beyond the right edge, which
 * makes the rest.
 */
const passed = `${(100 * PASS_MS) / (PASS_MS + REST_MS)}%`;

const styles = StyleSheet.create({
  highlight: {
    animationDuration: `${PASS_MS + REST_MS}ms`,
    animationIterationCount: 'infinite',
    animationKeyframes: {
      '0%': {transform: 'translateX(-100%)'},
      [passed]: {transform: 'translateX(100%)'},
      '100%': {transform: 'translateX(100%)'},
    },
    animationTimingFunction: 'linear',
    height: '100%',
    opacity: HIGHLIGHT_OPACITY,
    width: '100%',
  } as ViewStyle,
});
