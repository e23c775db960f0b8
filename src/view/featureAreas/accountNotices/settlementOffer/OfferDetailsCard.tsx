import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {SettlementOffersState} from '#/reducers/root/settlementOffers';
import {formatDollarsDisplay} from '#/services/format';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

const {currentBalance, youPay} = copy.accountNotice.settlementOffer;

/** What the member owes, and what would settle it. */
export function OfferDetailsCard({settlementOffer}: {settlementOffer: SettlementOffersState}) {
  const {discountPercentageOff, settlementOfferAmount, totalAmountOwed} = settlementOffer;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text color="gray">{currentBalance}</Text>
        <Text color="gray" style={styles.struck}>
          {formatDollarsDisplay(dollarsOf(totalAmountOwed))}
        </Text>
      </View>
      {dollarsOf(settlementOfferAmount) ? (
        <View style={styles.row}>
          <Text weight="thick">{youPay}</Text>
          <Text weight="thick">{formatDollarsDisplay(dollarsOf(settlementOfferAmount))}</Text>
        </View>
      ) : null}
      <View style={styles.edge}>
        <View style={styles.tag}>
          <Text align="center" color="white" size="small" weight="thick">
            {discountPercentageOff}
          </Text>
        </View>
      </View>
    </View>
  );
}

/** The back-end sends the amounts unrounded, as texts. */
const dollarsOf = (amount: string | null) => (amount ? Number(amount) : null);

const styles = StyleSheet.create({
  card: {
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.green,
    borderRadius: 16,
    borderWidth: 2,
    gap: 8,
    marginBottom: 8,
    paddingBottom: 28,
    paddingHorizontal: 24,
    paddingTop: 20,
  },
  /** The tag lies on the card's border, one half above it and one below. */
  edge: {alignItems: 'center', bottom: -1, left: 0, position: 'absolute', right: 0},
  row: {flexDirection: 'row', gap: 16, justifyContent: 'space-between'},
  struck: {textDecorationLine: 'line-through'},
  tag: {
    backgroundColor: theme.colors.green,
    borderRadius: 16,
    minHeight: 28,
    paddingHorizontal: 16,
    paddingVertical: 4,
    transform: [{translateY: '50%'}],
  },
});
