/*
 * Draws the spending plan as a line across the summary bar and, on a press, a tooltip with the
 * amount left or overspent. Whether the tooltip shows is kept in a small hook, which also owns the
 * timer that hides it. A press on the tooltip opens the modal for editing the plan.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {SpendingPlanState} from '#/reducers/root/spendingPlan';
import {formatDollarsDisplay} from '#/services/format';
import {dollarsToCents} from '#/services/money';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {Tooltip} from '#/view/components/notices/Tooltip';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import theme from '#/view/styles/theme';
import {getTooltipStyle} from './barWidths';

interface SpendingPlanMarkerProps {
  chargesThisMonth: number;
  /** In per cent of the bar. */
  position: number;
  spendingPlan: SpendingPlanState;
}

/** Marks on the bar how far the member means to spend. A press tells what is left of the plan. */
export function SpendingPlanMarker({chargesThisMonth, position, spendingPlan}: SpendingPlanMarkerProps) {
  const dispatch = useAppDispatch();
  const {isShown, toggle} = useShortShowing();
  const {amount, isEnabled} = spendingPlan;
  // Has to follow the hooks above, or switching the plan on or off would change how many of them
  // run. A plan of 0 is still a plan and gets its marker.
  if (!isEnabled || amount === null) return null;

  const rest = amount - chargesThisMonth;
  // Compared in cents, so that a rounding error of the subtraction does not count as overspending.
  // With a plan of 500 and charges of 520.5 the rest is -20.5: the text is made from 20.5, and
  // isExceeded carries the sign.
  const isExceeded = dollarsToCents(rest) < 0;
  const restText = formatDollarsDisplay(Math.abs(rest));
  const color = isExceeded ? 'white' : 'firePink';
  const editPlan = () => {
    analyticsEvents.ON_PRESS.record({location: 'dashboard', trigger: 'spend-planner-edit-button'});
    dispatch(activateModal({modalName: ModalName.editSpendingPlanner}));
  };
  return (
    <View style={[styles.marker, {left: `${position}%`}]}>
      <View style={styles.line} />
      <Touchable
        accessibilityLabel={copy.overview.spendingPlan(restText, isExceeded)}
        onPress={() => {
          analyticsEvents.ON_PRESS.record({location: 'dashboard', trigger: 'spend-planner-marker-press'});
          toggle();
        }}
        style={styles.target}
      />
      {/* Last, so that the Tab key leads from the marker to it. */}
      <Tooltip
        isBelow
        isNegative={isExceeded}
        onPress={editPlan}
        tooltipStyle={getTooltipStyle(position)}
        visible={isShown}
      >
        <Text color={color} weight="thick">
          {restText}
        </Text>
        <Spacing left={1}>
          <FontIcon color={color} iconName="ic_pencil" />
        </Spacing>
      </Tooltip>
    </View>
  );
}

const SHOWING_MS = 4000;

/** What a press shows goes by itself after a while, or at the next press. */
function useShortShowing() {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a timer that is still running when the marker goes away, so that it does not set state
  // afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  const toggle = () => {
    // The old timer has to go first. With presses at 0, 1 and 3 seconds it would otherwise hide
    // the tooltip at 4 seconds, though the last showing should run until 7.
    clearTimeout(timer.current);
    if (!isShown) timer.current = setTimeout(() => setShown(false), SHOWING_MS);
    setShown(!isShown);
  };
  return {isShown, toggle};
}

/**
 * With top at -2 the line of 24 stands out by 2 above and below the bar of 20. The target is 44
 * wide and begins at -20, so its middle is at 2, which is also the middle of the line of 4.
 */
const styles = StyleSheet.create({
  line: {backgroundColor: theme.colors.firePink, borderRadius: 2, height: 24, width: 4},
  marker: {position: 'absolute', top: -2},
  target: {height: 44, left: -20, position: 'absolute', top: -11, width: 44},
});
