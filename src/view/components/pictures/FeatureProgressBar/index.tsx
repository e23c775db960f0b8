import {range} from 'es-toolkit/math';
import {StyleSheet, View} from 'react-native';
import {commonTexts} from '#/copy/common';
import theme, {type ColorName} from '#/view/styles/theme';

interface FeatureProgressBarProps {
  steps: number;
  /** How many segments are coloured, from the left. */
  current: number;
  color?: ColorName;
}

/** One segment a step. */
export const FeatureProgressBar = ({color = 'green', current, steps}: FeatureProgressBarProps) => (
  <View
    accessible
    aria-label={commonTexts.controls.progress}
    aria-valuemax={steps}
    aria-valuemin={0}
    aria-valuenow={Math.min(current, steps)}
    aria-valuetext={`${Math.min(current, steps)} / ${steps}`}
    role="progressbar"
    style={styles.bar}
  >
    {range(steps).map(step => (
      <View key={step} style={[styles.step, step < current && {backgroundColor: theme.colors[color]}]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row'},
  step: {backgroundColor: theme.colors.lightestGray, borderRadius: 16, flex: 1, height: 8, margin: 2},
});
