import {type ActivityFeedFilterTypes, activityFeedItemConfig} from '#/constants/activityFeed';
import type {ActivityFeedItem} from './types';

/**
 * Merges the few other items into the many transactions, which are in order already. Of one moment, a transaction
 * comes first, and the others keep their order.
 */
export function mergeNewestFirst(
  transactions: readonly ActivityFeedItem[],
  others: readonly ActivityFeedItem[],
): ActivityFeedItem[] {
  const sortedOthers = [...others].sort((one, other) => other.time - one.time);
  const merged: ActivityFeedItem[] = [];
  let next = 0;
  for (const transaction of transactions) {
    while (next < sortedOthers.length && sortedOthers[next]!.time > transaction.time) {
      merged.push(sortedOthers[next++]!);
    }
    merged.push(transaction);
  }
  return merged.concat(sortedOthers.slice(next));
}

/** The feed itself under "all", and what each of the other filters lists. */
export function listsByFilter(feed: ActivityFeedItem[]): Record<ActivityFeedFilterTypes, ActivityFeedItem[]> {
  const lists: Record<ActivityFeedFilterTypes, ActivityFeedItem[]> = {
    all: feed,
    feesAndInterest: [],
    paymentsAndCredits: [],
    perks: [],
    purchases: [],
    statements: [],
  };
  for (const item of feed) {
    const {filterType} = activityFeedItemConfig[item.type];
    if (filterType) lists[filterType].push(item);
  }
  return lists;
}
