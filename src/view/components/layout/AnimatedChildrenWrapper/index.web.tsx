import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import type {AnimatedChildrenWrapperProps} from './types';
import {DURATION_MS, SLIDE_PX, usePageStyle} from './usePageStyle';

/** The browser moves the page by itself: the animation library is larger than most pages. */
export function AnimatedChildrenWrapper(props: AnimatedChildrenWrapperProps) {
  const isStill = useReducedMotion();
  return (
    <View style={[usePageStyle(props), styles.fade, props.loading && !isStill && styles.slide]}>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  fade: {animationDuration: `${DURATION_MS}ms`, animationKeyframes: {from: {opacity: 0}}} as ViewStyle,
  slide: {
    animationKeyframes: {from: {opacity: 0, transform: `translateX(${SLIDE_PX}px)`}},
  } as ViewStyle,
});
