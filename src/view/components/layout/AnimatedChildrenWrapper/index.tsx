import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import isNative from '#/view/styles/isNative';
import {useReducedMotion} from '#/view/styles/motion';
import type {AnimatedChildrenWrapperProps} from './types';
import {DURATION_MS, SLIDE_PX, usePageStyle} from './usePageStyle';

/** Lets the content of a whole page come up gently. */
export function AnimatedChildrenWrapper(props: AnimatedChildrenWrapperProps) {
  const {children, loading = false} = props;
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, {duration: DURATION_MS, toValue: 1, useNativeDriver: isNative}).start();
  }, [opacity]);
  useEffect(() => {
    translateX.setValue(loading && !isStill ? SLIDE_PX : 0);
    Animated.timing(translateX, {duration: DURATION_MS, toValue: 0, useNativeDriver: isNative}).start();
  }, [isStill, loading, translateX]);

  return (
    <Animated.View style={[usePageStyle(props), {opacity, transform: [{translateX}]}]}>
      {children}
    </Animated.View>
  );
}
