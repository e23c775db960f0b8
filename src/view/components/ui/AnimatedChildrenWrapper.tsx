import {type ReactNode, useEffect, useState} from 'react';
import {Animated, StyleSheet, useWindowDimensions} from 'react-native';
import {breakpointMinWidths} from '#/view/styles/breakpoints';
import isNative from '#/view/styles/isNative';
import {useReducedMotion} from '#/view/styles/motion';

interface AnimatedChildrenWrapperProps {
  centerContent?: boolean;
  children?: ReactNode;
  /** Lets the content slide in from the right. */
  loading?: boolean;
  useDefaultPadding?: boolean;
}

/** Lets the content of a whole page come up gently. */
export function AnimatedChildrenWrapper({
  centerContent = false,
  children,
  loading = false,
  useDefaultPadding = true,
}: AnimatedChildrenWrapperProps) {
  const {width} = useWindowDimensions();
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, {duration: DURATION_MS, toValue: 1, useNativeDriver: isNative}).start();
  }, [opacity]);
  useEffect(() => {
    translateX.setValue(loading && !isStill ? 180 : 0);
    Animated.timing(translateX, {duration: DURATION_MS, toValue: 0, useNativeDriver: isNative}).start();
  }, [isStill, loading, translateX]);

  return (
    <Animated.View
      style={[
        styles.page,
        (centerContent || loading) && styles.centered,
        useDefaultPadding && styles.padded,
        useDefaultPadding && width < breakpointMinWidths.tablet && styles.paddedSides,
        {opacity, transform: [{translateX}]},
      ]}
    >
      {children}
    </Animated.View>
  );
}

export default AnimatedChildrenWrapper;

const DURATION_MS = 650;

const styles = StyleSheet.create({
  centered: {justifyContent: 'center'},
  padded: {paddingBottom: 16, paddingTop: 12},
  paddedSides: {paddingHorizontal: 16},
  page: {flex: 1, justifyContent: 'flex-start', width: '100%'},
});
