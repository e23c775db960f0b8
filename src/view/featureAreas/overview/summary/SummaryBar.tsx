import {type DimensionValue, StyleSheet, View} from 'react-native';
import type {SpendingPlanState} from '#/reducers/root/spendingPlan';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import theme, {type ColorName} from '#/view/styles/theme';
import {getBarWidths, getMinimumWidths, getSpendingPlanWidth} from './barWidths';
import {SpendingPlanMarker} from './SpendingPlanMarker';

interface SummaryBarProps {
  allocatedCreditLimit: number;
  chargesThisMonth: number;
  loading: boolean;
  pendingAvailableCredit: number;
  remainingBalance: number;
  spendingPlan: SpendingPlanState;
}

/** The credit limit as a bar: what payments will give back, what is owed, and what was charged since. */
export function SummaryBar({
  allocatedCreditLimit,
  chargesThisMonth,
  loading,
  pendingAvailableCredit,
  remainingBalance,
  spendingPlan,
}: SummaryBarProps) {
  if (loading) return <LoadingBar borderRadius={HEIGHT / 2} fullWidth height={HEIGHT} />;

  const amounts = [pendingAvailableCredit, remainingBalance, chargesThisMonth];
  const [pendingWidth, balanceWidth, chargesWidth] = getBarWidths(amounts, allocatedCreditLimit);
  const [pendingMinimum, balanceMinimum, chargesMinimum] = getMinimumWidths(amounts);
  return (
    <View style={styles.frame}>
      <View style={styles.track} testID="summaryAmountBar">
        {/* Each fill covers the one before it. */}
        <BarFill
          color="lightBlue"
          minWidth={chargesMinimum}
          testID="chargesThisMonthBar"
          widthPercent={chargesWidth}
        />
        <BarFill
          color="royalBlue"
          minWidth={balanceMinimum}
          testID="remainingBalanceBar"
          widthPercent={balanceWidth}
        />
        <BarFill
          color="lightestGreen"
          minWidth={pendingMinimum}
          testID="pendingAvailableCreditBar"
          widthPercent={pendingWidth}
        />
      </View>
      <SpendingPlanMarker
        chargesThisMonth={chargesThisMonth}
        position={getSpendingPlanWidth(spendingPlan.amount, allocatedCreditLimit, balanceWidth!)}
        spendingPlan={spendingPlan}
      />
    </View>
  );
}

interface BarFillProps {
  color: ColorName;
  minWidth?: number;
  testID: string;
  widthPercent?: number;
}

/** An amount of nothing has no fill, which would only show as a fringe around the one above it. */
const BarFill = ({color, minWidth, testID, widthPercent}: BarFillProps) =>
  minWidth ? (
    <View
      style={[
        styles.fill,
        {backgroundColor: theme.colors[color], minWidth, width: `${widthPercent}%` as DimensionValue},
      ]}
      testID={testID}
    />
  ) : null;

const HEIGHT = 20;

const styles = StyleSheet.create({
  /** The track rounds the left ends, or the lower fills would shine through at the edge of the upper ones. */
  fill: {
    borderBottomRightRadius: HEIGHT / 2,
    borderTopRightRadius: HEIGHT / 2,
    height: '100%',
    left: 0,
    position: 'absolute',
    top: 0,
  },
  frame: {width: '100%'},
  track: {
    backgroundColor: theme.colors.lightestGray,
    borderRadius: HEIGHT / 2,
    height: HEIGHT,
    overflow: 'hidden',
    width: '100%',
  },
});
