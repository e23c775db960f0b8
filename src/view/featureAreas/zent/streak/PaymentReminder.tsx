import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {isCurrentMonth} from './monthStreak';
import {getAmountDue, usePayNow} from './paymentDue';
import {ReminderBarCTA} from './ReminderBarCTA';

interface PaymentReminderProps {
  streak: PaymentStreak;
  trackingLocation: string;
}

const {text, title} = copy.reminderBarCTA.makePayment;

/** The foot of the streak's details while money is due. It leads to the payments page. */
export function PaymentReminder({streak, trackingLocation}: PaymentReminderProps) {
  const payNow = usePayNow(trackingLocation);
  const month = streak.monthStreak.find(item => isCurrentMonth(streak, item));
  const amount = getAmountDue(streak);
  if (!month || !amount) return null;
  return (
    <ReminderBarCTA {...payNow} text={text(String(amount), month.abbreviatedMonthLabel)} title={title} />
  );
}
