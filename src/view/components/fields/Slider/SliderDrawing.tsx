import {StyleSheet, View, type ViewStyle} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';
import {MAX_PIVOT_TOLERANCE, PIVOT_DOT_SIZE, SEGMENT_HEIGHT, THUMB_SIZE, TOUCH_HEIGHT} from './constants';
import {type Range, shareOf} from './values';

interface SliderDrawingProps extends Range {
  color: ColorName;
  pivotValues: readonly number[];
  /** Where the thumb stands, from 0 to 1. */
  share: number;
}

/** The track, filled up to the thumb, with a dot at each pivot. */
export const SliderDrawing = ({color, maxValue, minValue, pivotValues, share}: SliderDrawingProps) => (
  <View style={styles.drawing}>
    <View style={styles.track} />
    <View style={styles.lane}>
      <View style={[styles.fill, {backgroundColor: theme.colors[color], right: percentOf(1 - share)}]} />
    </View>
    {pivotValues.map((pivot, index) => (
      <View key={`${index}${pivot}`} style={[styles.dot, dotPlaceOf(shareOf(pivot, {maxValue, minValue}))]} />
    ))}
    <View style={styles.lane}>
      <View style={[styles.thumb, {backgroundColor: theme.colors[color], left: percentOf(share)}]} />
    </View>
  </View>
);

const percentOf = (share: number) => `${share * 100}%` as const;

const dotPlaceOf = (share: number): ViewStyle => ({
  left: share > 0 ? percentOf(share) : 4,
  marginLeft: share * 100 >= MAX_PIVOT_TOLERANCE ? -PIVOT_DOT_SIZE - 4 : 0,
});

const middle = (height: number) => (TOUCH_HEIGHT - height) / 2;
const thumbRadius = THUMB_SIZE / 2;

const styles = StyleSheet.create({
  dot: {
    backgroundColor: theme.colors.white,
    borderRadius: PIVOT_DOT_SIZE / 2,
    height: PIVOT_DOT_SIZE,
    position: 'absolute',
    top: middle(PIVOT_DOT_SIZE),
    width: PIVOT_DOT_SIZE,
  },
  drawing: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  fill: {
    borderBottomLeftRadius: SEGMENT_HEIGHT / 2,
    borderTopLeftRadius: SEGMENT_HEIGHT / 2,
    height: SEGMENT_HEIGHT,
    left: -thumbRadius,
    position: 'absolute',
    top: middle(SEGMENT_HEIGHT),
  },
  /** The way of the thumb's centre, which stays half a thumb away from both ends. */
  lane: {bottom: 0, left: thumbRadius, position: 'absolute', right: thumbRadius, top: 0},
  thumb: {
    borderRadius: thumbRadius,
    boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.2)',
    height: THUMB_SIZE,
    marginLeft: -thumbRadius,
    position: 'absolute',
    top: middle(THUMB_SIZE),
    width: THUMB_SIZE,
  },
  track: {
    backgroundColor: theme.colors.lighterGrayEEE,
    borderRadius: SEGMENT_HEIGHT / 2,
    height: SEGMENT_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
    top: middle(SEGMENT_HEIGHT),
  },
});
