import {addDays} from 'date-fns/addDays';
import {startOfMonth} from 'date-fns/startOfMonth';
import {subMonths} from 'date-fns/subMonths';
import {getToday} from '#/constants/dates';
import {stateAfter} from '#/testing/stateAfter';
import {
  cashbackTierUnlockedInteractionSelector,
  getDuePerksNotices,
  latestEarningsTotalSelector,
} from './perksNotices';

const thisMonth = startOfMonth(getToday());
const lastMonth = subMonths(thisMonth, 1);

const earning = (amount: number, date: Date) => ({amount, dateCreated: date.toISOString()});
const earningsOf = (cashback: object[], offers: object[] = []) =>
  stateAfter({
    GET_CARD_LINKED_OFFERS_EARNINGS_SUCCEEDED: {earnings: offers},
    GET_CASHBACK_EARNINGS_SUCCEEDED: {earnings: cashback},
  });
const seen = (name: string, date = new Date()) => ({
  lastInteractionDate: date.toISOString(),
  lastInteractionType: 'completed',
  name,
  uuid: name,
});
const withSeen = (state: ReturnType<typeof stateAfter>, ...productInteractions: object[]) =>
  stateAfter({GET_PRODUCT_INTERACTIONS_SUCCEEDED: {productInteractions}}, state);

test.each([
  ['nothing', [], [], null],
  ['offers alone', [], [earning(3, lastMonth)], 3],
  ['both in one month', [earning(2.1, lastMonth)], [earning(3.2, addDays(lastMonth, 9))], 5.3],
  ['an older offer', [earning(2, thisMonth)], [earning(3, lastMonth)], 2],
  ['an older reward', [earning(2, lastMonth)], [earning(3, thisMonth)], 3],
  ['two on one moment', [earning(1, lastMonth), earning(2, lastMonth)], [], 2],
  ['one without a date', [earning(1, lastMonth), {amount: 9, dateCreated: null}], [], 1],
])('the latest cash back of %s', (_, cashback, offers, total) => {
  expect(latestEarningsTotalSelector(earningsOf(cashback, offers))).toBe(total);
});

test('new cash back is told of once a month, and reversed cash back never', () => {
  const state = earningsOf([earning(5, lastMonth), earning(6, addDays(lastMonth, 3))]);
  const seenOn = (date: Date) =>
    getDuePerksNotices(withSeen(state, seen('perks_monthly_earned_status', date)));
  expect(getDuePerksNotices(state)).toEqual(['perksEarned']);
  expect(seenOn(addDays(lastMonth, 1))).toEqual(['perksEarned']);
  expect(seenOn(addDays(lastMonth, 4))).toEqual([]);
  expect(seenOn(thisMonth)).toEqual([]);
  expect(getDuePerksNotices(earningsOf([earning(-5, lastMonth)]))).toEqual([]);
  expect(getDuePerksNotices(earningsOf([], [earning(5, lastMonth)]))).toEqual([]);
});

test.each([
  [0.01, null],
  [0.0125, 'cashback_tier_1_unlocked'],
  [0.015, 'cashback_tier_2_unlocked'],
  [0.02, null],
  [null, null],
])('at a rate of %d the member is congratulated as %s, once', (rate, name) => {
  const state = stateAfter({GET_CASHBACK_SUCCEEDED: {balance: 0, rate}});
  expect(cashbackTierUnlockedInteractionSelector(state)).toBe(name);
  expect(cashbackTierUnlockedInteractionSelector(withSeen(state, seen(String(name))))).toBeNull();
});
