import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';
import theme, {type ColorName} from '#/view/styles/theme';
import {Bar} from './Bar';
import {DEFAULT_BAR_CHART_COLOR, PLOT_AREA_HEIGHT, TOP_LABEL_POSITION} from './constants';
import {getPositions} from './geometry';
import {LimitLine} from './LimitLine';

export interface BarChartDatum {
  /** Below zero the bar hangs under its track. */
  value: number;
  /** Stands under the bar. */
  label: string;
  /** Says to screen readers what the bar shows; the label when absent. */
  description?: string;
  date: Date;
  highlight?: boolean;
  color?: ColorName;
}

export interface BarChartProps {
  /** What the chart is about, for screen readers. */
  accessibilityLabel?: string;
  data?: readonly BarChartDatum[];
  dateSelected: Date;
  setDate?: (choice: {date: Date}) => void;
  /** Draws a line at this share in percent. */
  dashedLineValue?: number;
  color?: ColorName;
  /** Writes each value over its bar, as a share in percent. */
  hasTopLabel?: boolean;
  /** The value of a full track; the largest one of the data when absent. */
  maxRange?: number;
}

/** One bar a month. The caller holds which month is chosen. */
export function BarChart({
  accessibilityLabel,
  color = DEFAULT_BAR_CHART_COLOR,
  dashedLineValue,
  data = [],
  dateSelected,
  hasTopLabel,
  maxRange,
  setDate,
}: BarChartProps) {
  const hasLargeTexts = useLargeTexts();
  if (data.length === 0) return null;

  const {basis, range} = getPositions(data);
  const choose = (date: Date) => {
    analyticsEvents.ON_PRESS.record({
      currentDate: dateSelected,
      location: 'insights-month-summary-bar-chart',
      monthName: date.toLocaleDateString(undefined, {month: 'long'}),
      trigger: 'month-changed',
    });
    setDate?.({date});
  };
  const Columns = setDate ? RadioGroup : View;
  return (
    <View style={styles.chart}>
      <View style={styles.columns}>
        <Columns
          accessibilityLabel={accessibilityLabel}
          style={[styles.inset, hasLargeTexts && styles.narrow]}
        >
          {data.map(item => (
            <Bar
              color={item.color ?? color}
              description={item.description}
              footRoom={basis * PLOT_AREA_HEIGHT}
              hasTopLabel={hasTopLabel}
              isChoice={Boolean(setDate)}
              isHighlighted={item.highlight}
              // The keyboard's place stays with its month when others join.
              key={item.date.getTime()}
              label={item.label}
              onPress={() => choose(item.date)}
              range={maxRange || range}
              value={item.value}
            />
          ))}
        </Columns>
        {dashedLineValue ? <LimitLine value={dashedLineValue} /> : null}
        <View style={styles.axis} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  axis: {
    backgroundColor: theme.colors.lightestGray,
    height: 2,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: PLOT_AREA_HEIGHT - 1,
  },
  chart: {backgroundColor: theme.colors.white, paddingTop: TOP_LABEL_POSITION},
  columns: {alignItems: 'center', flexDirection: 'row'},
  inset: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 30,
  },
  narrow: {paddingHorizontal: 0},
});
