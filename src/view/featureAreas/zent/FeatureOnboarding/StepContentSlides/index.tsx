/*
 * Slides the steps on one animated position that follows the index.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {isMotionReduced} from '#/view/styles/motion';
import {StepContent} from '../StepContent';
import {aside, type StepContentSlidesProps} from './types';

/** All steps side by side, moved so that the current one can be seen. */
export function StepContentSlides({index, steps, width}: StepContentSlidesProps) {
  // Made once and kept across draws; it starts at the current index, so the first draw doesn't
  // slide.
  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => {
    if (isMotionReduced()) position.setValue(index);
    else Animated.spring(position, {toValue: index, useNativeDriver: true}).start();
  }, [index, position]);

  // With a width of 390, step 1 lies at 390 while the position is 0, at 195 halfway, and at 0 when
  // it is current.
  return steps.map((step, place) => (
    <Animated.View
      {...(place !== index && aside)}
      key={`step-${place}`}
      style={[
        StyleSheet.absoluteFill,
        {transform: [{translateX: Animated.multiply(Animated.subtract(place, position), width)}]},
      ]}
    >
      <StepContent {...step} />
    </Animated.View>
  ));
}
