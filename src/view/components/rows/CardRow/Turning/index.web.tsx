import {StyleSheet, View} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import type {TurningProps} from './types';

/** The browser turns by itself: the animation library is large, and card rows are on the first screen. */
export function Turning({children, isTurned}: TurningProps) {
  const isStill = useReducedMotion();
  return <View style={[!isStill && styles.moving, isTurned && styles.turned]}>{children}</View>;
}

const styles = StyleSheet.create({
  moving: {transitionDuration: '150ms', transitionProperty: 'transform'} as object,
  turned: {transform: 'rotate(180deg)'},
});
