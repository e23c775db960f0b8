import {Platform, StyleSheet, View} from 'react-native';
import {TrackingLocation} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import {Touchable} from '#/view/components/buttons/Touchable';
import {trackedPress} from '#/view/components/press/trackedPress';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useWordWidth} from '#/view/hooks/useWordWidth';
import theme from '#/view/styles/theme';
import {getMilestoneBackground, PAYMENT_MILESTONE_TO_TEXT_COLOR, type QuickPaymentOption} from './milestones';

interface QuickPaymentButtonsProps {
  onPress: (amount: number) => void;
  quickPayOptions: readonly QuickPaymentOption[];
  /** The option that the amount equals. The amount itself would have every button drawn with each step of the slider. */
  selected?: QuickPaymentOption;
}

/** The amounts that members mostly pay. */
export const QuickPaymentButtons = ({onPress, quickPayOptions, selected}: QuickPaymentButtonsProps) => (
  <CardRow padding={[0, 1.5]} testID="QuickPaymentButtonsTestID">
    <View style={[styles.buttons, {maxWidth: quickPayOptions.length * (MAX_BUTTON_WIDTH + GAP) - GAP}]}>
      {quickPayOptions.map(option => (
        <QuickPayButton {...option} isActive={option === selected} key={option.milestone} onPress={onPress} />
      ))}
    </View>
  </CardRow>
);

interface QuickPayButtonProps extends QuickPaymentOption {
  isActive: boolean;
  onPress: (amount: number) => void;
}

function QuickPayButton({amount, isActive, milestone, onPress}: QuickPayButtonProps) {
  const amountWidth = useWordWidth(76);
  const color = isActive ? PAYMENT_MILESTONE_TO_TEXT_COLOR[milestone] : 'gray';
  const tracking = {
    amount,
    location: TrackingLocation.PAYMENTS_PPR,
    milestone,
    trigger: 'payment-milestone-button',
  };
  return (
    <Touchable
      {...(Platform.OS === 'web' ? {'aria-pressed': isActive} : {accessibilityState: {selected: isActive}})}
      onPress={trackedPress(tracking, () => onPress(amount))}
      style={[styles.button, amountWidth, isActive && {backgroundColor: getMilestoneBackground(milestone)}]}
    >
      <Text align="center" color={color} size="small" weight="thick">
        {formatDollarsDisplay(amount)}
      </Text>
      <Text align="center" color={color} size="small" weight="thick">
        {copy.payments.quickOptions[milestone]}
      </Text>
    </Touchable>
  );
}

const MAX_BUTTON_WIDTH = 110;
const GAP = 8;

const styles = StyleSheet.create({
  button: {
    backgroundColor: theme.colors.lightestGray,
    borderRadius: 8,
    flex: 1,
    paddingHorizontal: 4,
    paddingVertical: 8,
  },
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, width: '100%'},
});
