/*
 * Turns one value into a bar whose height comes from its size and whose direction comes from its
 * sign. The same percent text feeds the label above the track and the name for screen readers.
 * Whether the column is a choice decides if it is announced as a radio button or as an image
 * outside the tab order.
 */
import {StyleSheet, View} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';
import theme, {type ColorName} from '#/view/styles/theme';
import {BAR_WIDTH, PLOT_AREA_HEIGHT, TOP_LABEL_MIN_WIDTH, TOP_LABEL_POSITION} from './constants';
import {getBarHeight, readableNumber} from './geometry';

interface BarProps {
  color: ColorName;
  /**
   * Replaces both label and percent in the name for screen readers.
   */
  description?: string;
  hasTopLabel?: boolean;
  /**
   * Darkens the text under the bar and, where the bar is a choice, marks it as the checked one.
   */
  isHighlighted?: boolean;
  label: string;
  /** Pixels that a neighbour below zero needs under the tracks. */
  footRoom: number;
  onPress: () => void;
  /** Pressing it changes what the page shows. */
  isChoice: boolean;
  /**
   * The value that fills a track; at 0 no bar is drawn.
   */
  range: number;
  value: number;
}

/** One column: its share in percent, the bar on its track, and what it stands for. */
export function Bar({
  color,
  description,
  footRoom,
  hasTopLabel,
  isChoice,
  isHighlighted = false,
  label,
  onPress,
  range,
  value,
}: BarProps) {
  // Has no sign: -40 in a range of 100 gives 40 pixels, and the bar is then moved down by those 40
  // so that it begins at the foot of the track.
  const height = getBarHeight(range, value);
  // Rounds down, so 33.89 reads 33%. Zero and numbers that cannot be read leave the text empty,
  // which drops both the label and its part of the spoken name.
  const percent = hasTopLabel && readableNumber(value) !== 0 ? `${Math.floor(value)}%` : '';
  const isNegative = value < 0;
  return (
    <View style={styles.column}>
      {percent ? (
        <View style={styles.topLabel}>
          <Text align="center" color={labelColors[color]} size="small" weight="thick">
            {percent}
          </Text>
        </View>
      ) : null}
      <Touchable
        {...(isChoice
          ? {role: 'radio', accessibilityState: {checked: isHighlighted}}
          : {role: 'img', tabIndex: -1})}
        accessibilityLabel={description ?? [label, percent].filter(Boolean).join(', ')}
        hitSlop={TOUCH_MARGIN}
        onPress={onPress}
        style={[styles.target, {marginBottom: footRoom}]}
      >
        <View style={styles.track}>
          <View
            style={[
              styles.bar,
              isNegative ? [styles.hanging, {transform: [{translateY: height}]}] : styles.standing,
              {backgroundColor: theme.colors[color], height},
            ]}
          />
        </View>
      </Touchable>
      <Spacing top={1} />
      <Text aria-hidden color={isHighlighted ? 'black' : 'gray'} size="small" weight="thick">
        {useLargeTexts() ? label.slice(0, 1) : label}
      </Text>
    </View>
  );
}

/** Colours too pale for text give their label a darker one. */
const labelColors: Partial<Record<ColorName, ColorName>> = {
  blue: 'blue',
  darkGray: 'darkGray',
  green: 'green',
  lighterGrayDF: 'darkGray',
  lightestGreen: 'green',
  richYellow: 'darkGold',
};

/** Fingers need more than the width of a bar; a neighbour's margin must not cover it. */
const TOUCH_MARGIN = 10;

/**
 * The top label is positioned absolutely so that it adds nothing to the height of the column. A
 * hanging bar is moved by a transform, which takes no space in the layout either; the margin from
 * footRoom keeps that space free.
 */
const styles = StyleSheet.create({
  bar: {width: BAR_WIDTH},
  column: {alignItems: 'center', justifyContent: 'flex-end'},
  hanging: {borderBottomLeftRadius: 4, borderBottomRightRadius: 4},
  standing: {borderTopLeftRadius: 4, borderTopRightRadius: 4},
  target: {alignItems: 'center', width: '100%'},
  topLabel: {
    alignSelf: 'center',
    minWidth: TOP_LABEL_MIN_WIDTH,
    position: 'absolute',
    top: -TOP_LABEL_POSITION,
  },
  track: {
    backgroundColor: theme.colors.lightestGray,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    height: PLOT_AREA_HEIGHT,
    justifyContent: 'flex-end',
  },
});
