import {routerPaths} from '#/constants/routerPaths';
import type {PaymentStreak} from '#/reducers/root/zent';
import {dollarsToCents} from '#/services/money';
import {trackedPress} from '#/view/components/press/trackedPress';
import {useLinkTo} from '#/view/hooks/useLinkTo';

/** What the member can still pay to keep the streak. */
export const getAmountDue = ({canStillPay, remainingTotalPaymentAmount}: PaymentStreak) =>
  canStillPay && dollarsToCents(remainingTotalPaymentAmount) > 0 ? remainingTotalPaymentAmount : 0;

/** Gives what a control needs to lead to the payments page. */
export function usePayNow(trackingLocation: string) {
  const linkTo = useLinkTo();
  return linkTo(
    routerPaths.payments,
    trackedPress({location: trackingLocation, trigger: 'submit_payment_button'}),
  );
}
