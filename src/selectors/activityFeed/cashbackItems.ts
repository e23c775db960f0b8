import {groupBy} from 'es-toolkit/array';
import {sumBy} from 'es-toolkit/math';
import {ActivityFeedTypes} from '#/constants/activityFeed';
import type {OfferAuthEvent, OfferEarning} from '#/reducers/root/cardLinkedOffers';
import type {CashbackEarning} from '#/reducers/root/cashback';
import type {EarningsItem, OfferItem} from './types';

/** One item for each statement, with all that rewards and merchant offers have earned up to it. */
export function transformEarningsToActivityFeedItems(
  rewards: readonly CashbackEarning[],
  offers: readonly OfferEarning[],
): EarningsItem[] {
  const rewardsByStatement = groupBy(rewards, statementKey);
  const offersByStatement = groupBy(offers, statementKey);
  return Object.keys({...rewardsByStatement, ...offersByStatement}).map(key => {
    const statementRewards = rewardsByStatement[key] ?? [];
    const statementOffers = offersByStatement[key] ?? [];
    const rewardsDate = statementRewards.at(-1)?.transactionDate ?? null;
    const transactionDate = statementOffers.at(-1)?.transactionDate ?? rewardsDate;
    return {
      source: 'earnings',
      record: {
        offersAmount: sumBy(statementOffers, ({amount}) => amount),
        rewardsAmount: sumBy(statementRewards, ({amount}) => amount),
        rewardsDate,
        transactionDate,
      },
      id: `earnings-${key}`,
      type: ActivityFeedTypes.CASHBACK_EARNINGS,
      time: transactionDate?.getTime() ?? 0,
    };
  });
}

const statementKey = ({statementId}: CashbackEarning | OfferEarning) => String(statementId);

/** Purchases that will earn something through a merchant's offer. */
export const transformOffersToActivityFeedItems = (events: readonly OfferAuthEvent[]): OfferItem[] =>
  events.map(event => ({
    source: 'offer',
    record: event,
    id: event.uuid,
    type: ActivityFeedTypes.CLO_AUTH_EVENT,
    time: event.transactionDate?.getTime() ?? 0,
  }));
