import type {ValueOf} from './namesAsValues';

export const InsightsWidgetType = {
  CATEGORY: 'category',
  MERCHANT: 'merchant',
  SUBSCRIPTIONS: 'subscriptions',
} as const;
export type InsightsWidgetType = ValueOf<typeof InsightsWidgetType>;
