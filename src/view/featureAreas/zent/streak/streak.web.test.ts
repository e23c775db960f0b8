/*
 * Checks the rules behind the streak without drawing anything: notices, looks of the months,
 * values for the chart, the amount due and the example rows. The first four work on streaks from
 * streakOf, where each case sets the fields it is about and the mock factory fills in the others.
 * Expected notices are read from the copy, so a change of wording there doesn't break them.
 */
import {copy} from '#/copy/copy';
import {PaymentStreakFactory, paymentHistoryItemFactory} from '#/mocks/factories/zent';
import type {PaymentStreak, PaymentStreakItem} from '#/reducers/root/zent';
import {mapMonthStreakItems} from './monthStreak';
import {sixMonthStreakFactory} from './monthStreakFactory';
import {mapPaymentStreakToBarChartData} from './PaymentBarChart';
import {getAmountDue} from './paymentDue';
import {getPaymentStreakNotice} from './paymentStreakNotice';

const texts = copy.zent.notification;
const {text: offTrack} = texts.paymentOffTrack;

/**
 * The 0 before the number makes this good for months 1 to 9 only.
 */
const month = (monthNumber: number, fields: Partial<PaymentStreakItem>) =>
  paymentHistoryItemFactory.build({statementDate: `2021-0${monthNumber}-01`, ...fields});

/** March is the current month. */
const streakOf = (fields: Partial<PaymentStreak>, february: PaymentStreakItem['status'] = 'QUALIFIED') =>
  PaymentStreakFactory.build({
    monthStreak: [month(2, {status: february}), month(3, {status: 'NOT_QUALIFIED'}), month(4, {})],
    statementDate: '2021-03-01',
    ...fields,
  });

// Some rows fit more than one rule and so hold the order: NO_STATEMENT beats isValid, and a missed
// February beats having nothing to pay. March is NOT_QUALIFIED in all of them, so the row with
// nothing to pay would also fail if the current month counted as missed.
test.each<[string, PaymentStreak, unknown]>([
  [
    'a new member, whatever else holds',
    streakOf({cycleStatus: 'NO_STATEMENT', isValid: true}),
    texts.awaitingStatement,
  ],
  ['a full streak', streakOf({cycleStatus: 'SCHEDULED_SUCCESS', isValid: true}), texts.confirmingIncrease],
  ['a scheduled payment', streakOf({cycleStatus: 'SCHEDULED_SUCCESS'}), texts.paymentScheduled],
  [
    'a scheduled payment that reaches only the minimum',
    streakOf({
      billedMinPay: 25,
      cycleStatus: 'SCHEDULED_INSUFFICIENT',
      paydownTargetAmount: 100,
      totalPaymentAmount: 80,
    }),
    offTrack(true, true, true, false),
  ],
  [
    'a payment that reaches only the paydown',
    streakOf({
      billedMinPay: 25,
      cycleStatus: 'POSTED_INSUFFICIENT',
      paydownTargetAmount: 5,
      totalPaymentAmount: 10,
    }),
    offTrack(true, false, false, true),
  ],
  [
    'payments that reach both, to the cent',
    streakOf({
      billedMinPay: 59.77,
      cycleStatus: 'POSTED_INSUFFICIENT',
      paydownTargetAmount: 5,
      totalPaymentAmount: 28 + 31.77,
    }),
    undefined,
  ],
  [
    'a missed month before this one',
    streakOf({cycleStatus: 'NO_PAYMENTS', targetTotalPaymentAmount: 0}, 'NOT_QUALIFIED'),
    texts.missedPayment,
  ],
  ['nothing to pay', streakOf({cycleStatus: 'NO_PAYMENTS', targetTotalPaymentAmount: 0}), texts.skippedMonth],
  [
    'a payment still to come',
    streakOf({cycleStatus: 'NO_PAYMENTS', targetTotalPaymentAmount: 4.89}),
    undefined,
  ],
  ['enough paid', streakOf({cycleStatus: 'POSTED_SUCCESS'}), undefined],
])('the notice for %s', (_, streak, text) => {
  // Spreading null gives an empty object, so a case that expects undefined fails on any notice at
  // all. The other cases compare the text and leave the style open.
  const notice: {innerText?: unknown} = {...getPaymentStreakNotice(streak)};
  expect(notice).toEqual(text === undefined ? {} : expect.objectContaining({innerText: text}));
});

test('the current month shows its payments, the others how they ended', () => {
  const look = (streak: PaymentStreak) =>
    mapMonthStreakItems(streak).map(({icon, iconColor, isCurrent}) => [icon, iconColor, isCurrent]);
  // March shows the cycle's green clock although its own status is NOT_QUALIFIED, and February,
  // which has the same status, shows the cross.
  expect(look(streakOf({cycleStatus: 'SCHEDULED_SUCCESS'}, 'NOT_QUALIFIED'))).toEqual([
    ['ic_circle_x_knockout', 'lighterGrayDF', false],
    ['ic_circle_clock-1', 'green', true],
    ['ic_circle_check_knockout', 'lighterGrayDF', false],
  ]);
});

test('shares of the balance are whole percent where they are meant so', () => {
  // 0.29 * 100 is 28.999999999999996, which toEqual would not take for 29. The 1.5 shows that
  // shares above the whole aren't capped, and undefined falls back to 0.
  const monthStreak = [0.29, 1.5, undefined].map(onTimePaydownRate => month(3, {onTimePaydownRate}));
  expect(mapPaymentStreakToBarChartData(streakOf({monthStreak})).map(({value}) => value)).toEqual([
    29, 150, 0,
  ]);
});

test('money is due while the member can pay it', () => {
  const remainingTotalPaymentAmount = 40;
  expect(getAmountDue(streakOf({canStillPay: true, remainingTotalPaymentAmount}))).toBe(40);
  // The same 40 counts as nothing once canStillPay is false.
  expect(getAmountDue(streakOf({canStillPay: false, remainingTotalPaymentAmount}))).toBe(0);
});

test('an example of a streak keeps its shape, whatever else it is given', () => {
  // The first shape sets green for each month, so the caller's richYellow has no effect. The
  // second says nothing of color, so the caller's green gets through, but to the first month
  // alone.
  const {withAllMonthsPaid, withFirstMonthAsCurrent} = sixMonthStreakFactory.buildStreak;
  const colors = (items: {iconColor: string}[]) => items.map(({iconColor}) => iconColor);
  expect(colors(withAllMonthsPaid({iconColor: 'richYellow'}))).toEqual(Array(6).fill('green'));
  expect(colors(withFirstMonthAsCurrent({iconColor: 'green'}))).toEqual([
    'green',
    ...Array(5).fill('lighterGrayDF'),
  ]);
});
