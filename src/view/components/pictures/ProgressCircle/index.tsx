import {StyleSheet, View, type ViewStyle} from 'react-native';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface ProgressCircleProps {
  current: number;
  max: number;
  /** In pixels. */
  size?: number;
}

/** A ring that fills clockwise with the share of `current` in `max`. Two half rings are turned over its track. */
export function ProgressCircle({current, max, size = 52}: ProgressCircleProps) {
  const percent = (current * 100) / max;
  const isMoreThanHalf = percent > 50;
  const ring = {height: size, width: size};
  return (
    <View style={[styles.ring, styles.track, ring]}>
      <View
        style={[styles.ring, styles.green, styles.over, ring, turned(-135, isMoreThanHalf ? 50 : percent)]}
      />
      <View
        style={[
          styles.ring,
          styles.over,
          ring,
          isMoreThanHalf ? [styles.green, turned(45, percent - 50)] : [styles.gray, turned(-135, 0)],
        ]}
      />
      <Text size="xs" weight="thick">{`${current}/${max}`}</Text>
    </View>
  );
}

export default ProgressCircle;

const DEGREES_A_PERCENT = 3.6;

const turned = (startAngle: number, percent: number): ViewStyle => ({
  transform: [{rotate: `${startAngle + percent * DEGREES_A_PERCENT}deg`}],
});

/** The half of a ring that the top and right borders make. */
const halfRingOf = (color: string): ViewStyle => ({
  borderBottomColor: 'transparent',
  borderLeftColor: 'transparent',
  borderRightColor: color,
  borderTopColor: color,
});

const {green, lighterGray} = theme.colors;
const BORDER = 8;

const styles = StyleSheet.create({
  gray: halfRingOf(lighterGray),
  green: halfRingOf(green),
  /** Positions count from the inner edge of the track's border. */
  over: {left: -BORDER, position: 'absolute', top: -BORDER},
  ring: {borderRadius: 100, borderWidth: BORDER},
  track: {alignItems: 'center', borderColor: lighterGray, justifyContent: 'center'},
});
