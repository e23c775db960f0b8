import {FeatureFlag} from '#/constants/featureFlags';
import {getFeatureFlagValue} from '#/selectors/featureFlags';
import {useAppSelector} from './store';

/** The value of a flag; undefined when the back-end did not send it. */
export const useFeatureFlag = (name: keyof typeof FeatureFlag) =>
  useAppSelector(getFeatureFlagValue(FeatureFlag[name]));
