import type {PaymentStreak} from '#/reducers/root/zent';
import {Notification, NotificationType} from '#/view/components/atoms/Notification';
import {getPaymentStreakNotice} from './paymentStreakNotice';

/** Tells how the current cycle stands. */
export function PaymentStreakNotification({paymentStreak}: {paymentStreak: PaymentStreak}) {
  const notice = getPaymentStreakNotice(paymentStreak);
  return notice && <Notification {...notice} centered notificationType={NotificationType.alert} />;
}
