/*
 * Lays a line over the columns, measured up from the foot of the tracks. A track is 100 pixels
 * high, so a percent is a pixel: 23 puts the top edge at 76. A value of 150 is drawn at the top of
 * the track but still written as 150%.
 */
import {StyleSheet, View} from 'react-native';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {PLOT_AREA_HEIGHT} from './constants';
import {constrainToPlotArea} from './geometry';

/** A line across the chart at a share in percent, which it names at its right end. */
export const LimitLine = ({value}: {value: number}) => (
  <View style={[styles.axis, {top: PLOT_AREA_HEIGHT - 1 - constrainToPlotArea(value)}]} testID="AxisY">
    <View style={styles.line} />
    <View style={styles.label}>
      <Text color="lightGray" size="small">{`${value}%`}</Text>
    </View>
  </View>
);

/**
 * Presses pass through to the bars. The 22 pixel label is centred on a row only 2 high and spills
 * over it evenly.
 */
const styles = StyleSheet.create({
  axis: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 2,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    zIndex: 1,
  },
  label: {height: 22, marginLeft: 4, minWidth: 25},
  line: {borderBottomColor: theme.colors.lightestGray2, borderBottomWidth: 2, flex: 1},
});
