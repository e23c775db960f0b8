import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import type {PaymentStreak} from '#/reducers/root/zent';
import {dollarsToCents} from '#/services/money';
import {trackedPress} from '#/view/components/atoms/trackedPress';
import {useAppDispatch} from '#/view/hooks';

/** What the member can still pay to keep the streak. */
export const getAmountDue = ({canStillPay, remainingTotalPaymentAmount}: PaymentStreak) =>
  canStillPay && dollarsToCents(remainingTotalPaymentAmount) > 0 ? remainingTotalPaymentAmount : 0;

/** Gives what leads to the payments page. */
export function usePayNow(trackingLocation: string) {
  const dispatch = useAppDispatch();
  return trackedPress({location: trackingLocation, trigger: 'submit_payment_button'}, () =>
    dispatch(setRoute(routerPaths.payments)),
  );
}
