/*
 * Moves a highlight across a loading bar. Mounted bars are counted, the count starts and resets
 * one looped animation, and a bar merely maps the common progress to its own width.
 */
import {useEffect} from 'react';
import {Animated, Dimensions, Easing, StyleSheet} from 'react-native';
import {gradientOf, HIGHLIGHT_OPACITY, PASS_MS, REST_MS, type ShimmerProps} from './types';

/** All bars share one animation, which runs while any of them is on screen. */
const progress = new Animated.Value(0);
/**
 * A round takes 1400 + 200 = 1600 ms, and the loop sets the value back to 0 before the next.
 */
const animation = Animated.loop(
  Animated.sequence([
    Animated.timing(progress, {duration: PASS_MS, easing: Easing.linear, toValue: 1, useNativeDriver: true}),
    Animated.delay(REST_MS),
  ]),
);
let shownBars = 0;

export function Shimmer({colors, width = Dimensions.get('window').width}: ShimmerProps) {
  useEffect(() => {
    if (shownBars++ === 0) animation.start();
    return () => {
      // The last bar to leave resets the value, so a later bar begins with a full pass.
      if (--shownBars === 0) animation.reset();
    };
  }, []);
  // A bar 120 wide moves its highlight from -120 to 120, out of sight at both ends.
  const translateX = progress.interpolate({inputRange: [0, 1], outputRange: [-width, width]});
  return (
    <Animated.View
      style={[
        styles.highlight,
        {experimental_backgroundImage: gradientOf(colors), transform: [{translateX}]},
      ]}
    />
  );
}

const styles = StyleSheet.create({
  highlight: {height: '100%', opacity: HIGHLIGHT_OPACITY, width: '100%'},
});
