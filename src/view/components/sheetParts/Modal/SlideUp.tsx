/*
 * Runs one progress value from 0 to 1 after mounting and draws it as a rise from below the window
 * or, with reduced motion, as a fade. Both run on the native driver, which can move opacity and
 * transforms but not layout.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {Animated, Dimensions, Easing} from 'react-native';
import {APPEAR_MS, isMotionReduced} from '#/view/styles/motion';
import {REDUCED_FADE_MS, slideStyles} from './slideStyles';

/** What appears slows down at its end. */
const easeOut = Easing.bezier(0.2, 0.8, 0.2, 1);

/** Brings its content in from below the window. */
export function SlideUp({children}: {children?: ReactNode}) {
  const [progress] = useState(() => new Animated.Value(0));
  // Read once, so a setting changed midway does not swap the fade for the slide.
  const [isReduced] = useState(isMotionReduced);
  useEffect(() => {
    const duration = isReduced ? REDUCED_FADE_MS : APPEAR_MS;
    Animated.timing(progress, {duration, easing: easeOut, toValue: 1, useNativeDriver: true}).start();
  }, [isReduced, progress]);
  const windowHeight = Dimensions.get('window').height;
  // In a window 800 high, progress 0.75 puts the sheet 200 below its place.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [windowHeight, 0]});
  return (
    <Animated.View
      style={[slideStyles.column, isReduced ? {opacity: progress} : {transform: [{translateY}]}]}
    >
      {children}
    </Animated.View>
  );
}
