/*
 * Draws a black layer that CSS fades between opacity 0 and 0.5, without state or effects. The
 * keyframes serve its first appearance, when a transition has no earlier value to start from; the
 * transition serves later changes of `visible`.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {APPEAR_MS} from '#/view/styles/motion';
import {scrimStyles} from './scrimStyles';

/** Dims what lies under it and keeps clicks away from there, while visible. */
export const ModalScrim = ({visible}: {visible: boolean}) => (
  <View
    style={[
      scrimStyles.scrim,
      styles.fading,
      visible ? [scrimStyles.shown, styles.appearing] : styles.hidden,
    ]}
  />
);

const duration = `${APPEAR_MS}ms`;

const styles = StyleSheet.create({
  appearing: {animationDuration: duration, animationKeyframes: {from: {opacity: 0}}} as ViewStyle,
  fading: {transitionDuration: duration, transitionProperty: 'opacity'} as ViewStyle,
  hidden: {opacity: 0, pointerEvents: 'none'},
});
