/*
 * Turns a streak into a notice, and draws nothing when getPaymentStreakNotice has nothing to say.
 */
import type {PaymentStreak} from '#/reducers/root/zent';
import {InnerNotice} from '../InnerNotice';
import {getPaymentStreakNotice} from './paymentStreakNotice';

/** Tells how the current cycle stands. */
export function PaymentStreakNotification({paymentStreak}: {paymentStreak: PaymentStreak}) {
  const notice = getPaymentStreakNotice(paymentStreak);
  return notice && <InnerNotice {...notice} />;
}
