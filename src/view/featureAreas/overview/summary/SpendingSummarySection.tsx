/*
 * Lists the statement balance, the charges since and the available credit, and draws the bar below
 * them. The outer component gathers the values with one selector and supplies the callback for the
 * hint, while Presentation decides which lines appear and whether the bar does. Unknown amounts
 * arrive as null, or with areChargesKnown false, so that they show as a placeholder and do not
 * pass for zero.
 */
import {StyleSheet, View} from 'react-native';
import {createStructuredSelector} from 'reselect';
import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {SpendingPlanState} from '#/reducers/root/spendingPlan';
import type {RootState} from '#/reducers/root/types';
import {areChargesKnownSelector} from '#/selectors/accountData';
import {allocatedCreditLimitSelector, availableCreditLimitSelector} from '#/selectors/card';
import {hasProcessingPaymentSelector} from '#/selectors/processorPayments';
import {
  chargesThisMonthSelector,
  pendingAvailableCreditSelector,
  spendingPlanSelector,
} from '#/selectors/spendingSummary';
import {
  hasClosedStatementSelector,
  openCycleDisplayLabelSelector,
  shownRemainingBalanceSelector,
} from '#/selectors/statements';
import {formatDollarsDisplay} from '#/services/format';
import {toWholeCents} from '#/services/money';
import {CardRow} from '#/view/components/rows/CardRow';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {SpendingSummaryLineItem} from './SpendingSummaryLineItem';
import {SummaryBar} from './SummaryBar';

/** What the credit limit is used for. */
export function SpendingSummarySection({loading}: {loading: boolean}) {
  const dispatch = useAppDispatch();
  const openAvailableCreditHintModal = () => {
    analyticsEvents.ON_PRESS.record({location: 'overview', trigger: 'available-credit-hint'});
    dispatch(activateModal({modalName: ModalName.availableCreditHint}));
  };
  return (
    <SpendingSummarySection.Presentation
      {...useAppSelector(spendingSelector)}
      loading={loading}
      openAvailableCreditHintModal={openAvailableCreditHintModal}
    />
  );
}

/**
 * Gives back the same object until one of its inputs returns a new value, so other changes in the
 * store do not render the section again. An input that built a new object on every call would undo
 * that.
 */
const spendingSelector = createStructuredSelector({
  allocatedCreditLimit: allocatedCreditLimitSelector,
  areChargesKnown: areChargesKnownSelector,
  availableCredit: availableCreditLimitSelector,
  // Rounded once here, so that the line, its check against zero and the bar all use the same
  // figure. The float remainder of 0.1 + 0.2 - 0.3 would otherwise pass for a charge.
  chargesThisMonth: (state: RootState) => toWholeCents(chargesThisMonthSelector(state)),
  hasClosedStatement: hasClosedStatementSelector,
  hasProcessingPayment: hasProcessingPaymentSelector,
  openStatementDisplayLabel: openCycleDisplayLabelSelector,
  pendingAvailableCredit: pendingAvailableCreditSelector,
  remainingBalance: shownRemainingBalanceSelector,
  spendingPlan: spendingPlanSelector,
});

interface PresentationProps {
  allocatedCreditLimit: number | null;
  /**
   * While false, chargesThisMonth says nothing: its line stays, with the placeholder, even if the
   * number is 0.
   */
  areChargesKnown: boolean;
  /**
   * Null shows as the placeholder, 0 stays 0, and a negative amount such as -20 is shown as 0.
   */
  availableCredit: number | null;
  /**
   * May be negative. The line then still appears, as it is left out only for exactly 0, but the
   * bar draws no fill for it.
   */
  chargesThisMonth: number;
  hasClosedStatement: boolean;
  hasProcessingPayment: boolean;
  loading: boolean;
  openAvailableCreditHintModal: () => void;
  openStatementDisplayLabel?: string;
  /**
   * Has no line of its own and shows only as a fill of the bar.
   */
  pendingAvailableCredit: number;
  /**
   * Null when the closed statement does not say what is left of it; this also keeps the bar away.
   */
  remainingBalance: number | null;
  spendingPlan: SpendingPlanState;
}

// The bar needs the limit, the statement's rest and the charges, since a missing one would be
// drawn as nothing. The fallbacks to 0 apply only while loading, when SummaryBar returns its
// loading bar before it reads them. The statement line also shows while loading, before it is
// known whether a statement has closed.
SpendingSummarySection.Presentation = ({
  allocatedCreditLimit,
  areChargesKnown,
  availableCredit,
  chargesThisMonth,
  hasClosedStatement,
  hasProcessingPayment,
  loading,
  openAvailableCreditHintModal,
  openStatementDisplayLabel,
  pendingAvailableCredit,
  remainingBalance,
  spendingPlan,
}: PresentationProps) => (
  <>
    <View style={styles.lines}>
      {(hasClosedStatement || loading) && (
        <SpendingSummaryLineItem
          amount={formatDollarsDisplay(remainingBalance)}
          dotColor="royalBlue"
          label={copy.overview.spendingSummary.statementBalance}
          loading={loading}
          testID="remainingBalance"
        />
      )}
      {(chargesThisMonth !== 0 || !areChargesKnown) && (
        <SpendingSummaryLineItem
          amount={formatDollarsDisplay(areChargesKnown ? chargesThisMonth : null)}
          dotColor="lightBlue"
          label={copy.overview.spendingSummary.charges(openStatementDisplayLabel)}
          loading={loading}
          testID="thisMonth"
        />
      )}
      <SpendingSummaryLineItem
        amount={formatDollarsDisplay(availableCredit && Math.max(0, availableCredit))}
        dotColor="lighterGrayDF"
        label={copy.availableCredit}
        loading={loading}
        onPressHint={hasProcessingPayment ? openAvailableCreditHintModal : undefined}
        testID="available"
      />
    </View>
    {(loading || (allocatedCreditLimit !== null && remainingBalance !== null && areChargesKnown)) && (
      <View style={styles.bar}>
        <CardRow padding={[0.75, 1.5, 3]}>
          <SummaryBar
            allocatedCreditLimit={allocatedCreditLimit ?? 0}
            chargesThisMonth={chargesThisMonth}
            loading={loading}
            pendingAvailableCredit={pendingAvailableCredit}
            remainingBalance={remainingBalance ?? 0}
            spendingPlan={spendingPlan}
          />
        </CardRow>
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  /** What the spending plan has to say reaches over the row below. */
  bar: {zIndex: 1},
  lines: {paddingBottom: 10, paddingTop: 14},
});
