/*
 * Picks one notice, or none, from the cycle's status, the streak's validity and its months. The
 * order of the rules matters: a missing statement comes before a full streak, and a full streak
 * before what the payments say. For insufficient payments the total is held against the minimum
 * and the paydown target.
 */
import {CurrentCycleStatus, QualifyingPaymentStatus} from '#/constants/paymentStreak';
import {copy} from '#/copy/copy';
import type {PaymentStreak} from '#/reducers/root/zent';
import {dollarsToCents} from '#/services/money';
import {NotificationStyle} from '#/view/components/notices/Notification';
import {isCurrentMonth} from './monthStreak';

const texts = copy.zent.notification;

/** What there is to say about the current cycle, if anything. The first rule that fits holds. */
export function getPaymentStreakNotice(streak: PaymentStreak) {
  const {cycleStatus} = streak;
  if (cycleStatus === CurrentCycleStatus.NO_STATEMENT) return gray(texts.awaitingStatement);
  if (streak.isValid) return green(texts.confirmingIncrease);
  if (cycleStatus === CurrentCycleStatus.SCHEDULED_SUCCESS) return green(texts.paymentScheduled);
  if (cycleStatus === CurrentCycleStatus.SCHEDULED_INSUFFICIENT) return getOffTrackNotice(streak, true);
  if (cycleStatus === CurrentCycleStatus.POSTED_INSUFFICIENT) return getOffTrackNotice(streak, false);
  // From here on the cycle is NO_PAYMENTS; POSTED_SUCCESS, for one, ends here without a notice.
  if (cycleStatus !== CurrentCycleStatus.NO_PAYMENTS) return null;
  if (hasMissedMonth(streak)) return gray(texts.missedPayment);
  return dollarsToCents(streak.targetTotalPaymentAmount) === 0 ? gray(texts.skippedMonth) : null;
}

const gray = (innerText: string) => ({innerText, notificationStyle: NotificationStyle.lightestGray});
const green = (innerText: string) => ({innerText, notificationStyle: NotificationStyle.lightestGreen});

/** Says what the payments so far don't reach; nothing when they reach all. */
function getOffTrackNotice(streak: PaymentStreak, isScheduled: boolean) {
  // Compared in cents, because a sum of dollars such as 28 + 31.77 may differ from 59.77 in
  // floating point.
  const paid = dollarsToCents(streak.totalPaymentAmount);
  const coversMinimum = paid >= dollarsToCents(streak.billedMinPay);
  const coversPaydown = paid >= dollarsToCents(streak.paydownTargetAmount);
  // With 80 paid, a minimum of 25 and a target of 100, only the minimum is covered, so there is a
  // notice.
  if (coversMinimum && coversPaydown) return null;
  return {
    innerText: texts.paymentOffTrack.text(true, isScheduled, coversMinimum, coversPaydown),
    notificationStyle: NotificationStyle.lightYellow,
  };
}

/**
 * The current month is left out, even if its item already says NOT_QUALIFIED.
 */
const hasMissedMonth = (streak: PaymentStreak) =>
  streak.monthStreak.some(
    item => !isCurrentMonth(streak, item) && item.status === QualifyingPaymentStatus.NOT_QUALIFIED,
  );
