import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import type {ValueOf} from '#/constants/namesAsValues';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {type Tracking, trackedPress} from '#/view/components/press/trackedPress';
import useHover from '#/view/hooks/useHover';
import theme from '#/view/styles/theme';
import {Sliding} from './Sliding';

export const ToggleStyle = {Default: 'default', Green: 'green'} as const;
export type ToggleStyle = ValueOf<typeof ToggleStyle>;

interface ToggleProps {
  active: boolean;
  onPress?: (event: GestureResponderEvent) => unknown;
  toggleStyle?: ToggleStyle;
  sends?: TouchableProps['sends'];
  tracking?: Tracking;
  /** What the switch turns on, for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A switch. Its caller holds whether it is on. */
export function Toggle({
  accessibilityLabel,
  active,
  onPress,
  sends,
  testID,
  toggleStyle = ToggleStyle.Default,
  tracking,
}: ToggleProps) {
  const hover = useHover();

  const {blue, green, lightGray} = theme.colors;
  const color = active ? (toggleStyle === ToggleStyle.Green ? green : blue) : lightGray;
  return (
    <Touchable
      {...hover}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      accessibilityState={{checked: active}}
      hitSlop={10}
      onPress={trackedPress(tracking, onPress)}
      sends={sends}
      style={styles.target}
      testID={testID}
    >
      <View style={[styles.frame, {borderColor: color}]}>
        <Sliding offset={active ? 16 : 0}>
          <View style={[styles.knob, {backgroundColor: color}]} />
        </Sliding>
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
