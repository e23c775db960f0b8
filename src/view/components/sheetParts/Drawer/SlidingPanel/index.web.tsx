/*
 * Leaves the sliding to CSS: a keyframe animation brings the panel in when it is mounted, and a
 * transition moves it when `isOpen` changes later. CSS reports nothing back here, so a timer as
 * long as the slide calls `onHidden`.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import {SLIDE_MS, type SlidingPanelProps} from './types';

/** The browser slides by itself: the animation library is large, and most pages have no other use for it. */
export function SlidingPanel({children, height, isOpen, onHidden, style}: SlidingPanelProps) {
  const isStill = useReducedMotion();
  const hide = useEffectEvent(onHidden);
  useEffect(() => {
    if (isOpen) return undefined;
    // Opening again before the 250 ms are over clears the timer, so the panel that is coming back
    // is not reported as hidden.
    const timer = setTimeout(() => hide(), isStill ? 0 : SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isOpen, isStill]);
  return (
    <View style={[style, {height}, !isStill && styles.sliding, !isOpen && styles.hidden]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  hidden: {transform: 'translateY(100%)'},
  sliding: {
    animationDuration: `${SLIDE_MS}ms`,
    animationKeyframes: {from: {transform: 'translateY(100%)'}},
    transitionDuration: `${SLIDE_MS}ms`,
    transitionProperty: 'transform',
  } as ViewStyle,
});
