/*
 * Draws a button towards payments that names the remaining amount, or nothing.
 */
import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {Pressable} from '#/view/components/buttons/Pressable';
import {getAmountDue, usePayNow} from './paymentDue';

interface PaymentStreakSubmitButtonProps {
  streak: PaymentStreak;
  trackingLocation: string;
}

/** Leads to the payments page while money is due. */
export function PaymentStreakSubmitButton({streak, trackingLocation}: PaymentStreakSubmitButtonProps) {
  // The hook must run before the early return, since React needs the same hooks at every render.
  const payNow = usePayNow(trackingLocation);
  if (!getAmountDue(streak)) return null;
  return <Pressable {...payNow} color="black" text={getPaymentButtonText(streak)} />;
}

function getPaymentButtonText({remainingTotalPaymentAmount, totalPaymentAmount}: PaymentStreak) {
  const {forCurrent, forRemaining} = copy.zent.paymentStreak.submitButtonText;
  // With 10 paid and 23 remaining this gives forRemaining(23); with 0 paid it gives forCurrent.
  return (totalPaymentAmount > 0 ? forRemaining : forCurrent)(remainingTotalPaymentAmount);
}
