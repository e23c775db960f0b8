import {StyleSheet, View} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import type {SlidingProps} from './types';

/** The browser slides by itself: the animation library is large, and most pages have no other use for it. */
export function Sliding({children, offset}: SlidingProps) {
  const isStill = useReducedMotion();
  return <View style={[!isStill && styles.moving, {transform: [{translateX: offset}]}]}>{children}</View>;
}

const styles = StyleSheet.create({
  moving: {transitionDuration: '200ms', transitionProperty: 'transform'} as object,
});
