import {namesAsValues, type ValueOf} from './namesAsValues';

/** Steps of the onboarding wizard; the back-end decides their order. */
export const OnboardingSteps = namesAsValues(
  'ACTIVATE_CARD',
  'ADD_TO_MOBILE_WALLET',
  'AUTOPAY',
  'CREDIT_DETAILS',
  'LINE_UPGRADE_OFFER',
  'LINK_ACCOUNTS',
  'PUSH_ALERTS',
  'WELCOME',
);
export type OnboardingSteps = ValueOf<typeof OnboardingSteps>;
