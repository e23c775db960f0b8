import {useEffect, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {isMotionReduced} from '#/view/styles/motion';
import type {SlidingProps} from './types';

/** Springs its content to a new place when `offset` changes. */
export function Sliding({children, offset}: SlidingProps) {
  const [place] = useState(() => new Animated.Value(offset));
  const drawnOffset = useRef(offset);
  useEffect(() => {
    if (drawnOffset.current === offset) return;
    drawnOffset.current = offset;
    if (isMotionReduced()) place.setValue(offset);
    else Animated.spring(place, {toValue: offset, useNativeDriver: true}).start();
  }, [offset, place]);
  return <Animated.View style={{transform: [{translateX: place}]}}>{children}</Animated.View>;
}
