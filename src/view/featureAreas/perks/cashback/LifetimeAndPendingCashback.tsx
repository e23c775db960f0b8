import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import {QuestionMarkIcon} from '#/view/components/buttons/QuestionMarkIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {CardRow} from '#/view/components/rows/CardRow';
import {Separator} from '#/view/components/rows/Separator';
import {Text} from '#/view/components/text/Text';

interface LifetimeAndPendingCashbackProps {
  cannotRedeemNegativeBalance?: boolean;
  cannotRedeemNoCardBalance?: boolean;
  /** Dollars. */
  lifetimeCashback: number;
  openAvailableCashbackHelpModal: () => void;
  /** Dollars. */
  pendingCashback: number;
}

const {cantRedeemForNotHavingBalance, cantRedeemNegativeBalance} = copy.perks.cashback.existing;

/** What there is beside the balance, and why it can't be redeemed. */
export function LifetimeAndPendingCashback({
  cannotRedeemNegativeBalance = false,
  cannotRedeemNoCardBalance = false,
  lifetimeCashback,
  openAvailableCashbackHelpModal,
  pendingCashback,
}: LifetimeAndPendingCashbackProps) {
  const isBlocked = cannotRedeemNegativeBalance || cannotRedeemNoCardBalance;
  return (
    <>
      {(lifetimeCashback > 0 || pendingCashback > 0 || isBlocked) && <Separator />}
      {lifetimeCashback > 0 && (
        <CardRow
          label={<GrayText>{copy.availableCashBack.lifetime.header}</GrayText>}
          padding={[2, 1.5, 0]}
          value={<GrayText>{formatDollarsDisplay(lifetimeCashback)}</GrayText>}
        />
      )}
      <Spacing top={2} />
      {pendingCashback > 0 && (
        <CardRow
          label={
            <View style={styles.pending}>
              <GrayText>{copy.perks.pending}</GrayText>
              <QuestionMarkIcon color="lightGray" onPress={openAvailableCashbackHelpModal} />
            </View>
          }
          padding={[0, 1.5, 2.5]}
          value={<GrayText>{formatDollarsDisplay(pendingCashback)}</GrayText>}
        />
      )}
      {isBlocked && (
        <CardRow
          label={
            <Text color="gray">
              {cannotRedeemNegativeBalance ? cantRedeemNegativeBalance : cantRedeemForNotHavingBalance}
            </Text>
          }
          padding={[0, 1.5, 2.5]}
        />
      )}
    </>
  );
}

const GrayText = ({children}: {children: string}) => (
  <Text color="gray" style={styles.text} weight="thick">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  pending: {alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 8},
  /** Large texts break before they run into the amount. */
  text: {flexShrink: 1},
});
