import {namesAsValues, type ValueOf} from './namesAsValues';

/**
 * Names of the feature flags in the back-end's answer. A flag is on or off, except `AUTO_PAY_RECOMMEDATIONS`
 * (a cell of the experiment below) and `ZENT_V2` (off, "zentV2" or "zentV2Challenges").
 */
export const FeatureFlag = {
  ACTIVITY_FEED_CASHBACK: 'activityFeedCashback',
  APP_FEEDBACK: 'appFeedback',
  AUTH0: 'auth0',
  AUTO_PAY_RECOMMEDATIONS: 'autoPayRecommendations',
  BANK_RELINKING: 'bankRelinking',
  VMQ_ACTIVATION_FLOW: 'vmqActivationFlow',
  HIDE_ZENT_TOVRA2_UPGRADE_CARD: 'hideZentTovra2UpgradeCard',
  I2C_PUSH_API_NOTIFICATIONS: 'i2CPushApiNotifications',
  INCOME_UPDATE: 'incomeUpdate',
  INCOME_VERIFICATION_FORM: 'incomeVerificationForm',
  ZENT: 'zent',
  ZENT_AUTO_ACCEPT: 'zentAutoAccept',
  ZENT_V2: 'zentV2',
  SHOW_VMQ_CIT: 'showVmqCit',
  SHOW_VMQ_ZWOT_ACTIVATION: 'showVmqZwotActivation',
  SHOW_MFA_LOGIN: 'shouldShowMfaLogin',
  SHOW_TOVRA_PARTNERS: 'showTovraPartners',
  USE_PAYMENTS_MICRO_SERVICE: 'usePaymentsMicroService',
  USE_REACT_NATIVE_MODAL: 'useReactNativeModal',
  USE_MIN_PAY_DEFAULT_FOR_DPD: 'useMinPayDefaultForDpdMember',
} as const;
export type FeatureFlag = ValueOf<typeof FeatureFlag>;

/** Cells of the AutoPay recommendation experiment; `CONTROL` shows no recommendation. */
export const AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS = namesAsValues('CONTROL', 'SEGMENT_1', 'SEGMENT_2');
export type AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS = ValueOf<
  typeof AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS
>;
