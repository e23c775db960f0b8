/*
 * Slides a panel between two offsets: 0 is open, `height` is fully down. Each change of `isOpen`
 * or `height` starts a new timing on the same value, and the end of a downward slide is reported
 * through `onHidden`.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Animated} from 'react-native';
import isNative from '#/view/styles/isNative';
import {isMotionReduced} from '#/view/styles/motion';
import {SLIDE_MS, type SlidingPanelProps} from './types';

/** Comes up from the lower edge, and goes down again. */
export function SlidingPanel({children, height, isOpen, onHidden, style}: SlidingPanelProps) {
  const [translateY] = useState(() => new Animated.Value(height));
  const hide = useEffectEvent(onHidden);
  useEffect(() => {
    const duration = isMotionReduced() ? 0 : SLIDE_MS;
    const toValue = isOpen ? 0 : height;
    const slide = Animated.timing(translateY, {duration, toValue, useNativeDriver: isNative});
    slide.start(({finished}) => {
      // A slide that is stopped halfway ends with `finished` false, so opening again midway does
      // not hide the panel.
      if (finished && !isOpen) hide();
    });
    return () => slide.stop();
  }, [height, isOpen, translateY]);
  return <Animated.View style={[style, {height, transform: [{translateY}]}]}>{children}</Animated.View>;
}
