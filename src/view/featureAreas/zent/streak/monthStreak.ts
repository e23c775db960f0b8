/*
 * Turns a streak into what the row of months draws. One table holds the looks for the running
 * cycle, the other those for a month's outcome, and mapMonthStreakItems picks between them by
 * whether the month is the current one. A status without an entry falls back to a shared gray look
 * without words. The test for the current month is exported, so that the notice and the reminder
 * mean the same month as the row.
 */
import {CurrentCycleStatus, QualifyingPaymentStatus} from '#/constants/paymentStreak';
import {copy} from '#/copy/copy';
import type {PaymentStreak, PaymentStreakItem} from '#/reducers/root/zent';
import type {IconName} from '#/view/components/icons/iconMap';
import type {ColorName} from '#/view/styles/theme';

/** How a month of the streak stands. */
interface MonthLook {
  icon: IconName;
  iconColor: ColorName;
  /** The same in words; none for a month that is yet to come. */
  state?: string;
}

export interface MonthStreakDisplayItem extends MonthLook {
  isCurrent: boolean;
  month: string;
}

const look = (icon: IconName, iconColor: ColorName, state?: string): MonthLook => ({icon, iconColor, state});
const states = copy.zent.paymentStreak.monthStates;
const CHECK = 'ic_circle_check_knockout';
const CLOCK = 'ic_circle_clock-1';

const undecided = look(CHECK, 'lighterGrayDF');

/**
 * NO_STATEMENT and NO_PAYMENTS have no entry, so the current month looks undecided in both.
 */
const looksByCycle: Partial<Record<CurrentCycleStatus, MonthLook>> = {
  [CurrentCycleStatus.SCHEDULED_INSUFFICIENT]: look(CLOCK, 'richYellow', states.scheduledNotEnough),
  [CurrentCycleStatus.SCHEDULED_SUCCESS]: look(CLOCK, 'green', states.scheduled),
  [CurrentCycleStatus.POSTED_INSUFFICIENT]: look(CHECK, 'richYellow', states.notEnough),
  [CurrentCycleStatus.POSTED_SUCCESS]: look(CHECK, 'green', states.paid),
};

const looksByOutcome: Partial<Record<QualifyingPaymentStatus, MonthLook>> = {
  [QualifyingPaymentStatus.PENDING]: look(CLOCK, 'richYellow', states.pending),
  [QualifyingPaymentStatus.QUALIFIED]: look(CHECK, 'green', states.paid),
  [QualifyingPaymentStatus.NOT_QUALIFIED]: look('ic_circle_x_knockout', 'lighterGrayDF', states.missed),
};

/** What a press on the months tells the reports. */
export const monthPressTracking = {location: 'payment_streak_card', trigger: 'month_streak_press'};

/**
 * The dates are compared as strings, so both must be written in the same form.
 */
export const isCurrentMonth = (streak: PaymentStreak, {statementDate}: PaymentStreakItem) =>
  statementDate === streak.statementDate;

/** The current month shows how its payments stand, every other month how it ended. */
export const mapMonthStreakItems = (streak: PaymentStreak): MonthStreakDisplayItem[] =>
  streak.monthStreak.map(item => {
    const isCurrent = isCurrentMonth(streak, item);
    // For the current month item.status isn't read: with SCHEDULED_SUCCESS it shows a green clock
    // even if its item says NOT_QUALIFIED.
    const found = isCurrent ? looksByCycle[streak.cycleStatus] : looksByOutcome[item.status];
    return {...(found ?? undecided), isCurrent, month: item.abbreviatedMonthLabel};
  });
