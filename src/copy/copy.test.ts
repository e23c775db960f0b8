import {addDays} from 'date-fns/addDays';
import {set} from 'date-fns/set';
import {todayAtLoad} from '#/constants/dates';
import {copy} from './copy';
import {getPaymentOffTrackText} from './getPaymentOffTrackText';

test.each([
  // One rule takes the singular for 0, the other the plural.
  [copy.headerNotification.daysOverdue(0), 'Your payment is 0 day past due.'],
  [copy.headerNotification.daysOverdue(1), 'Your payment is 1 day past due.'],
  [copy.headerNotification.paymentDueInDays(2), 'Your payment is due in 2 days.'],
  [copy.zent.limitIncrease.offer.expiry(0), 'Offer expires in 0 days'],
  [copy.zent.limitIncrease.offer.expiry(1), 'Offer expires in 1 day'],
  [copy.validation.length(6, 'number'), 'Must be 6 numbers.'],
  [copy.validation.minLength(1), 'Must be at least 1 character.'],

  // Amounts lose their sign or keep the form in which they came.
  [copy.schedulePayment.validation.zero(-25), 'The minimum amount you can pay is $25.00.'],
  [copy.zent.limitIncrease.currentLimit.text(1500), 'Current credit limit: $1500'],
  [copy.zent.monthlyCreditScoreUpdate(-12), '12 this month'],
  [copy.perks.cashback.earnedModal.header(5), 'You got $5 cash back!'],
  [copy.perks.cashback.earnedModal.header(5.5), 'You got $5.50 cash back!'],

  // What is not known is left out.
  [copy.transaction.cancelSubscription(null), 'Need help cancelling this subscription?'],
  [copy.transaction.contact.merchant(undefined), 'Contact'],
  [copy.autoPayStatus.formattedPaymentDate(''), ''],
  [
    copy.accountNotice.settlementOffer.p2(),
    'Accepting this offer will report your account to the credit bureaus as "closed at customer request."',
  ],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('the window of the next AutoPay payment names the month again only when it changes', () => {
  const {nextPaymentDateRange} = copy.autopay;
  expect(nextPaymentDateRange(new Date(2021, 2, 3), new Date(2021, 2, 5))).toMatch(
    /between Mar 3rd and 5th\.$/,
  );
  expect(nextPaymentDateRange(new Date(2021, 2, 30), new Date(2021, 3, 2))).toMatch(
    /between Mar 30th and Apr 2nd\.$/,
  );
});

test('a payment can be canceled until a time today or on another day', () => {
  const cutOff = set(todayAtLoad, {hours: 16, minutes: 30});
  expect(copy.schedulePayment.cancelPaymentUntil(cutOff)).toBe(
    'You can cancel this payment before 4:30 PM today',
  );
  expect(copy.schedulePayment.cancelPaymentUntilV2(addDays(cutOff, 1))).toMatch(
    /^You have until [A-Z][a-z]{2} \d+, 4:30 PM$/,
  );
});

test.each<[Parameters<typeof getPaymentOffTrackText>, string]>([
  [
    [true, true, true, false],
    "Your scheduled payment(s) cover your minimum but don't meet the 15% paydown requirement.",
  ],
  [
    [false, false, false, true],
    "Your payment meets the 15% paydown requirement, but doesn't cover your minimum payment.",
  ],
  [
    [false, true, false, false],
    "Your scheduled payment doesn't cover the minimum or the 15% paydown requirement.",
  ],
])('a payment off track: %j', (payment, expected) => {
  expect(getPaymentOffTrackText(...payment)).toBe(expected);
});
