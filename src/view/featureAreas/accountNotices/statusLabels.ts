import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {format} from 'date-fns/format';
import {createStructuredSelector} from 'reselect';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import type {USER_STATE_DASHBOARD} from '#/constants/userStates';
import {copy} from '#/copy/copy';
import {
  delinquentDueAmountSelector,
  delinquentTotalDaysSelector,
  nextDueDateSelector,
  remainingMinPaySelector,
} from '#/selectors/card';
import {inFlightPaymentsAmountSelector} from '#/selectors/paymentStatus';
import {scheduledPaymentsTotalAmountThisCycleSelector} from '#/selectors/scheduledPayments';
import {
  closedStatementDisplayLabelSelector,
  closedStatementPaymentDueDateSelector,
} from '#/selectors/statements';
import {firstNameSelector} from '#/selectors/user';
import {dollarsToCents} from '#/services/money';
import type {ColorName} from '#/view/styles/theme';

/** What the texts tell of. */
export const labelFactsSelector = createStructuredSelector({
  daysPastDue: delinquentTotalDaysSelector,
  dueDate: closedStatementPaymentDueDateSelector,
  firstName: firstNameSelector,
  inFlightAmount: inFlightPaymentsAmountSelector,
  nextDueDate: nextDueDateSelector,
  pastDueAmount: delinquentDueAmountSelector,
  remainingMinPay: remainingMinPaySelector,
  scheduledThisCycle: scheduledPaymentsTotalAmountThisCycleSelector,
  statementLabel: closedStatementDisplayLabelSelector,
});

export type LabelFacts = ReturnType<typeof labelFactsSelector> & {today: Date};

export interface LabelLine {
  text: string;
  color?: ColorName;
  /** A sign after the text. */
  sign?: 'blueDot' | 'greenBullet' | 'greenCheck' | 'greenDot';
}

const texts = copy.headerNotification;
const genericError: LabelLine = {color: 'gray', text: copy.genericError};
const secondary = (text: string): LabelLine => ({color: 'gray', text});
const dayText = (date: Date) => format(date, MONTH_DAY_FORMAT);

/** What the card says in each state. A text that lacks a date or a number gives way to an apology. */
const linesByState: Record<
  Exclude<USER_STATE_DASHBOARD, 'INACTIVE' | 'SETTLEMENT_OFFER_ELIGIBLE'>,
  (facts: LabelFacts) => LabelLine[]
> = {
  AUTOPAY_MIN_PAY: () => [{sign: 'blueDot', text: texts.autopayOn}, {text: texts.reduceInterest}],
  AUTOPAY_STATEMENT: () => [{sign: 'greenDot', text: texts.autopayOn}, {text: texts.setThisMonth}],
  CARD_ACTIVE: facts => greetingLines(facts, texts.nothingDueFirstDueDate),
  CURRENT: currentLines,
  CURRENT_PENDING: currentLines,
  FIRST_SPEND: facts => greetingLines(facts, texts.firstDueDate),
  FIRST_SPEND_AUTOPAY_ON: () => [
    {sign: 'greenBullet', text: texts.autopayOn},
    secondary(texts.recurringPayments),
  ],
  FIRST_SPEND_NO_ACCOUNT: facts => greetingLines(facts, texts.firstDueDate),
  LESS_THAN_MIN_PAY: ({dueDate, scheduledThisCycle}) => {
    if (!dueDate) return [genericError];
    const payMore =
      dollarsToCents(scheduledThisCycle) > 0 ? texts.payMoreThanMinScheduled : texts.payMoreThanMin;
    return [{text: payMore(dayText(dueDate))}];
  },
  LESS_THAN_MIN_PAY_PAST_DUE: ({inFlightAmount, pastDueAmount}) => {
    const isScheduled = dollarsToCents(inFlightAmount) > 0;
    const covered: LabelLine = {sign: 'greenCheck', text: texts.lessThanMinPaidAndOverdue(isScheduled)};
    return [...(pastDueAmount === null ? [] : [covered]), {text: texts.meetMinimumNoAmount}];
  },
  MIN_PAY: ({remainingMinPay}) => [
    {text: remainingMinPay === 0 ? texts.minPaid : texts.minScheduled},
    secondary(texts.reduceInterest),
  ],
  OVERDUE: overdueLines,
  PAYMENT_PAST_DUE: overdueLines,
  UPCOMING_PAYMENT: ({dueDate, statementLabel, today}) => {
    if (!dueDate) return [{text: texts.paymentDueDefault}];
    if (!statementLabel) return [genericError];
    const days = differenceInCalendarDays(dueDate, today);
    if (days === 0) return [{text: texts.paymentDueToday}];
    const text = days > 7 ? texts.statementDue(statementLabel) : texts.paymentDueInDays(days);
    return [{text}, {text: texts.dueDate(dayText(dueDate))}];
  },
};

export const getLabelLines = (userState: keyof typeof linesByState, facts: LabelFacts): LabelLine[] =>
  linesByState[userState](facts);

function greetingLines({dueDate, firstName, nextDueDate}: LabelFacts, about: (date: string) => string) {
  const greeting = {text: firstName ? texts.welcomeName(firstName) : texts.welcome};
  const firstDueDate = dueDate ?? nextDueDate;
  return firstDueDate ? [greeting, secondary(about(dayText(firstDueDate)))] : [greeting];
}

function currentLines({nextDueDate}: LabelFacts): LabelLine[] {
  if (!nextDueDate) return [genericError];
  return [{sign: 'greenCheck', text: texts.setThisMonth}, {text: texts.nextDueDate(dayText(nextDueDate))}];
}

function overdueLines({daysPastDue}: LabelFacts): LabelLine[] {
  if (daysPastDue === null) return [genericError];
  const isCounted = daysPastDue >= 1 && daysPastDue <= 30;
  return [{text: isCounted ? texts.daysOverdue(daysPastDue) : texts.overdue}];
}

const backgrounds = {
  AUTOPAY_MIN_PAY: 'lightestBlue',
  AUTOPAY_STATEMENT: 'lightestGreen',
  CURRENT: 'lightestGreen',
  CURRENT_PENDING: 'lightestGreen',
  LESS_THAN_MIN_PAY: 'lightestBlue',
  OVERDUE: 'softPink',
  PAYMENT_PAST_DUE: 'softPink',
  SETTLEMENT_OFFER_ELIGIBLE: 'softPink',
  UPCOMING_PAYMENT: 'lightestBlue',
} as const satisfies Partial<Record<USER_STATE_DASHBOARD, ColorName>>;

/** The ground of the state; calm states have none. */
export const backgroundColorForUserState = (userState: USER_STATE_DASHBOARD) =>
  (backgrounds as Partial<Record<USER_STATE_DASHBOARD, (typeof backgrounds)[keyof typeof backgrounds]>>)[
    userState
  ];
