import type {InsightsDetailsRequest} from '#/api/insights';
import type {InsightsCategory, InsightsMerchant, InsightsSubscription} from '#/reducers/root/insights';

/** What a month's spending is listed by. The three kinds are told apart by their fields. */
export type InsightsItem = InsightsCategory | InsightsMerchant | InsightsSubscription;

export const isCategory = (item: InsightsItem): item is InsightsCategory => 'categoryName' in item;

/** A subscription is one too: it has a merchant. */
export const isMerchant = (item: InsightsItem): item is InsightsMerchant | InsightsSubscription =>
  'merchantName' in item;

export const isInsuranceSubscription = (item: InsightsItem): boolean =>
  'isAutoInsuranceRelated' in item && item.isAutoInsuranceRelated === true;

export const getTitle = (item: InsightsItem): string =>
  (isMerchant(item) ? item.merchantName : item.categoryName) ?? '';

export const getInsightsDetailsKeys = (date: Date, item: InsightsItem): InsightsDetailsRequest => ({
  month: date.getMonth() + 1,
  year: date.getFullYear(),
  categoryName: isCategory(item) ? item.categoryName : '',
  merchantName: isMerchant(item) ? item.merchantName : '',
});
