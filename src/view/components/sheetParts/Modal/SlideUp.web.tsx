import type {ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {APPEAR_MS, useReducedMotion} from '#/view/styles/motion';
import {REDUCED_FADE_MS, slideStyles} from './slideStyles';

/** Brings its content in from below the window. The browser runs it by itself, however busy the page is. */
export const SlideUp = ({children}: {children?: ReactNode}) => (
  <View style={[slideStyles.column, useReducedMotion() ? styles.fade : styles.slide]}>{children}</View>
);

const styles = StyleSheet.create({
  fade: {animationDuration: `${REDUCED_FADE_MS}ms`, animationKeyframes: {from: {opacity: 0}}} as ViewStyle,
  slide: {
    animationDuration: `${APPEAR_MS}ms`,
    animationKeyframes: {from: {transform: 'translateY(100%)'}},
    animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  } as ViewStyle,
});
