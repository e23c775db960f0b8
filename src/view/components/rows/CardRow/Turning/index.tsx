/*
 * Turns its children by half a circle, driven by one animated value between 0 and 1.
 */
import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {isMotionReduced} from '#/view/styles/motion';
import type {TurningProps} from './types';

/** Turns its content over when `isTurned` changes. */
export function Turning({children, isTurned}: TurningProps) {
  // Starts at its end position, so a row mounted as turned shows no movement.
  const [turn] = useState(() => new Animated.Value(isTurned ? 1 : 0));
  useEffect(() => {
    // A duration of 0 makes the value jump.
    const duration = isMotionReduced() ? 0 : 150;
    Animated.timing(turn, {duration, toValue: isTurned ? 1 : 0, useNativeDriver: true}).start();
  }, [isTurned, turn]);
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  return <Animated.View style={{transform: [{rotate}]}}>{children}</Animated.View>;
}
