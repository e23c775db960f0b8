/*
 * Draws a switch whose position and colour follow `active`. A press only reports to the caller;
 * the knob moves once a new `active` comes back, so a caller that ignores the press leaves the
 * switch as it was. The colour changes at once with the render, while an effect slides the knob
 * after it.
 */
import {useEffect, useRef, useState} from 'react';
import {Animated, type GestureResponderEvent, StyleSheet, View} from 'react-native';
import type {ValueOf} from '#/constants/namesAsValues';
import useHover from '#/view/hooks/useHover';
import isNative from '#/view/styles/isNative';
import {isMotionReduced} from '#/view/styles/motion';
import theme from '#/view/styles/theme';
import {Touchable} from '../Touchable';
import {type Tracking, trackedPress} from '../trackedPress';

export const ToggleStyle = {Default: 'default', Green: 'green'} as const;
export type ToggleStyle = ValueOf<typeof ToggleStyle>;

interface ToggleProps {
  active: boolean;
  onPress?: (event: GestureResponderEvent) => unknown;
  toggleStyle?: ToggleStyle;
  tracking?: Tracking;
  /** What the switch turns on, for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * The frame is 40 wide, or 36 inside its borders. The knob of 16 starts at 2, so a shift of 16
 * puts it at 18 to 34, again 2 from the edge.
 */
const offsetOf = (isActive: boolean) => (isActive ? 16 : 0);

/** A switch. Its caller holds whether it is on. */
export function Toggle({
  accessibilityLabel,
  active,
  onPress,
  testID,
  toggleStyle = ToggleStyle.Default,
  tracking,
}: ToggleProps) {
  const hover = useHover();
  // Made once, already at the right end, so a switch that is on when it appears does not slide
  // there.
  const [offset] = useState(() => new Animated.Value(offsetOf(active)));
  // The state the knob was last sent to. It keeps the effect from starting a spring on the first
  // render, when nothing has changed.
  const drawnActive = useRef(active);
  useEffect(() => {
    if (drawnActive.current === active) return;
    drawnActive.current = active;
    // With reduced motion the knob jumps to its new place.
    if (isMotionReduced()) offset.setValue(offsetOf(active));
    else Animated.spring(offset, {toValue: offsetOf(active), useNativeDriver: isNative}).start();
  }, [active, offset]);

  const {blue, green, lightGray} = theme.colors;
  // `toggleStyle` matters only while the switch is on; off is the same gray for both styles.
  const color = active ? (toggleStyle === ToggleStyle.Green ? green : blue) : lightGray;
  return (
    <Touchable
      {...hover}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      accessibilityState={{checked: active}}
      hitSlop={10}
      onPress={trackedPress(tracking, onPress)}
      style={styles.target}
      testID={testID}
    >
      <View style={[styles.frame, {borderColor: color}]}>
        <Animated.View style={{transform: [{translateX: offset}]}}>
          <View style={[styles.knob, {backgroundColor: color}]} />
        </Animated.View>
      </View>
    </Touchable>
  );
}

Toggle.Styles = ToggleStyle;

const styles = StyleSheet.create({
  frame: {borderRadius: 16, borderWidth: 2, height: 24, width: 40},
  knob: {borderRadius: 16, height: 16, left: 2, position: 'absolute', top: 2, width: 16},
  target: {borderRadius: 16, width: 40},
});
