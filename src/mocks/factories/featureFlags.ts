import {AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS, FeatureFlag} from '#/constants/featureFlags';
import {RecordFactory} from '../recordFactory';

/** All flags, in the one form that the back-end and the store share. */
export const FeatureFlagsStateFactory = new RecordFactory<Record<FeatureFlag, boolean | string>>(() => ({
  [FeatureFlag.ACTIVITY_FEED_CASHBACK]: false,
  [FeatureFlag.APP_FEEDBACK]: true,
  [FeatureFlag.AUTH0]: true,
  [FeatureFlag.AUTO_PAY_RECOMMEDATIONS]: AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS.SEGMENT_1,
  [FeatureFlag.BANK_RELINKING]: false,
  [FeatureFlag.VMQ_ACTIVATION_FLOW]: false,
  [FeatureFlag.HIDE_ZENT_TOVRA2_UPGRADE_CARD]: false,
  [FeatureFlag.I2C_PUSH_API_NOTIFICATIONS]: true,
  [FeatureFlag.INCOME_UPDATE]: true,
  [FeatureFlag.INCOME_VERIFICATION_FORM]: false,
  [FeatureFlag.ZENT]: true,
  [FeatureFlag.ZENT_AUTO_ACCEPT]: true,
  [FeatureFlag.ZENT_V2]: 'zentV2',
  [FeatureFlag.SHOW_VMQ_CIT]: false,
  [FeatureFlag.SHOW_VMQ_ZWOT_ACTIVATION]: 'newModal',
  [FeatureFlag.SHOW_MFA_LOGIN]: false,
  [FeatureFlag.SHOW_TOVRA_PARTNERS]: true,
  [FeatureFlag.USE_MIN_PAY_DEFAULT_FOR_DPD]: false,
  [FeatureFlag.USE_PAYMENTS_MICRO_SERVICE]: true,
  [FeatureFlag.USE_REACT_NATIVE_MODAL]: false,
}));
