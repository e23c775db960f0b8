/*
 * Names the places that feedback comes from; a value can differ from its key, as PAYMENTS holds
 * "payment" in the singular.
 */
import type {ValueOf} from './namesAsValues';

/** Where the member opened the feedback form. */
export const AppFeedbackSource = {
  APP_FEEDBACK: 'app_feedback',
  CREDIT_LIMIT_INCREASE: 'credit_limit_increase',
  INSIGHTS: 'insights',
  ZENT: 'zent',
  LINKED_ACCOUNTS: 'linked_accounts',
  OFFERS: 'offers',
  PAYMENTS: 'payment',
  SETTINGS: 'settings',
} as const;
export type AppFeedbackSource = ValueOf<typeof AppFeedbackSource>;
