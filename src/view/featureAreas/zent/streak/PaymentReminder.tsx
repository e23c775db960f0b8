import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {FontIcon} from '#/view/components/atoms/FontIcon';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import {useSafeAreaInsets} from '#/view/components/safeArea';
import theme from '#/view/styles/theme';
import {isCurrentMonth} from './monthStreak';
import {getAmountDue, usePayNow} from './paymentDue';

interface PaymentReminderProps {
  streak: PaymentStreak;
  trackingLocation: string;
}

const {text, title} = copy.reminderBarCTA.makePayment;

/** The foot of the streak's details while money is due. It leads to the payments page. */
export function PaymentReminder({streak, trackingLocation}: PaymentReminderProps) {
  const payNow = usePayNow(trackingLocation);
  const insets = useSafeAreaInsets();
  const month = streak.monthStreak.find(item => isCurrentMonth(streak, item));
  const amount = getAmountDue(streak);
  if (!month || !amount) return null;
  return (
    <Touchable onPress={payNow} style={[styles.band, {paddingBottom: 16 + insets.bottom}]}>
      <View style={styles.title}>
        <Text color="white" weight="thick">
          {title}
        </Text>
        <FontIcon color="white" iconName="ic_caret_right" size="small" />
      </View>
      <Text color="white">{text(String(amount), month.abbreviatedMonthLabel)}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {backgroundColor: theme.colors.black, gap: 4, paddingHorizontal: 24, paddingTop: 16},
  title: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
});
