/*
 * Shows the current balance, with the pay button beside its heading. The outer component reads the
 * store and passes plain values to Presentation, which decides whether the figure may show.
 */
import {StyleSheet, View} from 'react-native';
import type {USER_STATE_PAY_BUTTON} from '#/constants/userStates';
import {copy} from '#/copy/copy';
import {areTransactionsKnownSelector} from '#/selectors/accountData';
import {totalBalanceTodaySelector} from '#/selectors/card';
import {formatDollarsDisplay} from '#/services/format';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {PayButton} from './PayButton';
import {paymentButtonVariantSelector} from './paymentButtonVariant';

/** What the member owes today, and the way to pay it. */
export const CurrentBalanceSection = ({loading}: {loading: boolean}) => (
  <CurrentBalanceSection.Presentation
    isBalanceKnown={useAppSelector(areTransactionsKnownSelector)}
    loading={loading}
    paymentButtonVariant={useAppSelector(paymentButtonVariantSelector)}
    totalBalanceToday={useAppSelector(totalBalanceTodaySelector)}
  />
);

interface PresentationProps {
  /**
   * While this is false the total could lack pending charges, so it must not be shown even if it
   * is a number.
   */
  isBalanceKnown: boolean;
  loading: boolean;
  paymentButtonVariant: USER_STATE_PAY_BUTTON;
  totalBalanceToday: number | null;
}

// An unknown balance goes to the formatter as null and not as 0, which gives the placeholder
// instead of a wrong sum. With a ledger balance of -300 and a pending charge of -10.46 the card
// reads $310.46; if the transactions fail to load, it shows the placeholder and not $300.00.
CurrentBalanceSection.Presentation = ({
  isBalanceKnown,
  loading,
  paymentButtonVariant,
  totalBalanceToday,
}: PresentationProps) => (
  <>
    <CardRow loading={loading} loadingHeight={48} padding={[2.5, 1.5, 0]}>
      <View style={styles.title}>
        <Text accessibilityRole="header" weight="thick">
          {copy.currentBalance}
        </Text>
        <PayButton variant={paymentButtonVariant} />
      </View>
    </CardRow>
    <CardRow loading={loading} loadingHeight={48} padding={[0.5, 1.5, 2.5]} withBorder>
      <Text size="xxl" testID="currentBalance" weight="thick">
        {formatDollarsDisplay(isBalanceKnown ? totalBalanceToday : null)}
      </Text>
    </CardRow>
  </>
);

const styles = StyleSheet.create({
  /** The button goes to a line of its own where large texts leave it no room. */
  title: {
    alignItems: 'baseline',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    justifyContent: 'space-between',
    width: '100%',
  },
});
