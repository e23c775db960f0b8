import {isSameMonth} from 'date-fns/isSameMonth';
import {maxBy} from 'es-toolkit/array';
import {createSelector} from 'reselect';
import {tierOf} from '#/constants/cashback';
import {getToday} from '#/constants/dates';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {
  isProductInteractionName,
  type ProductInteractionName,
  productInteractionNames,
  productInteractionTypes,
} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {toWholeCents} from '#/services/money';
import {enrolledInTovra2Selector} from './card';
import {earningsTransactionsSelector as offerEarningsSelector} from './cardLinkedOffers';
import {earningsTransactionsSelector, rateSelector} from './cashback';
import {getOperationStatus, isOperationFinishedSelector} from './operations';
import {productInteractionHasTypeSelector, productInteractionSelector} from './productInteractions';

const {PERKS_MONTHLY_EARNED_STATUS, PERKS_WELCOME} = productInteractionNames;
const {COMPLETED} = productInteractionTypes;

const hasSeenIntroSelector = productInteractionHasTypeSelector(PERKS_WELCOME, COMPLETED);
const earnedStatusSelector = productInteractionSelector(PERKS_MONTHLY_EARNED_STATUS);

/** Under which name the member's present tier is remembered as congratulated; null when that is done, or not due. */
export function cashbackTierUnlockedInteractionSelector(state: RootState): ProductInteractionName | null {
  const tier = tierOf(rateSelector(state));
  // The first tier needs no unlocking, so it has no such key.
  const key = `CASHBACK_TIER_${tier}_UNLOCKED`;
  if (!isProductInteractionName(key)) return null;
  const name = productInteractionNames[key];
  return productInteractionHasTypeSelector(name, COMPLETED)(state) ? null : name;
}

interface Earning {
  amount: number;
  transactionDate: Date | null;
}

/** Of two on the same moment the later in the list counts. */
const latestOf = (earnings: readonly Earning[]) =>
  maxBy(earnings.filter(({transactionDate}) => transactionDate).toReversed(), ({transactionDate}) =>
    Number(transactionDate),
  );

/** Dollars of the latest month with cash back: everyday cash back and merchant offers together. */
export const latestEarningsTotalSelector = createSelector(
  [earningsTransactionsSelector, offerEarningsSelector],
  (rewards, offers): number | null => {
    const reward = latestOf(rewards);
    const offer = latestOf(offers);
    if (!reward || !offer) return (reward ?? offer)?.amount ?? null;
    const [rewardDate, offerDate] = [reward.transactionDate as Date, offer.transactionDate as Date];
    if (isSameMonth(rewardDate, offerDate)) return toWholeCents(reward.amount + offer.amount);
    return (rewardDate > offerDate ? reward : offer).amount;
  },
);

/** There is new everyday cash back, and the member has not been told of any this month. */
export function shouldShowPerksEarnedSelector(state: RootState): boolean {
  const earnings = earningsTransactionsSelector(state);
  if (earnings.length === 0 || (latestEarningsTotalSelector(state) ?? 0) <= 0) return false;
  const lastSeen = earnedStatusSelector(state)?.lastInteractionDate;
  if (!lastSeen) return true;
  const isNew = ({amount, transactionDate}: Earning) =>
    amount > 0 && transactionDate !== null && transactionDate > lastSeen;
  return !isSameMonth(getToday(), lastSeen) && earnings.some(isNew);
}

/** When each notice is due, in the order in which they come. */
const rules = {
  [ModalName.perksIntro]: (state: RootState) =>
    enrolledInTovra2Selector(state) && !hasSeenIntroSelector(state),
  [ModalName.cashbackTierUnlocked]: (state: RootState) =>
    cashbackTierUnlockedInteractionSelector(state) !== null,
  [ModalName.perksEarned]: shouldShowPerksEarnedSelector,
};

export type PerksNotice = keyof typeof rules;

export const getDuePerksNotices = (state: RootState) =>
  (Object.keys(rules) as PerksNotice[]).filter(name => rules[name](state));

/** All that decides on these notices is there. Without what the member has seen already, it would come again. */
export const arePerksNoticesDecidedSelector = (state: RootState): boolean =>
  getOperationStatus(state, 'getProductInteractions') === FETCH_STATUS.SUCCESS &&
  (['getCardLinkedOffersEarnings', 'getCardProgram', 'getCashback', 'getCashbackEarnings'] as const).every(
    name => isOperationFinishedSelector(state, name),
  );
