export {FeatureOnboarding, FeatureOnboarding as default} from './FeatureOnboarding';
export {Container} from './layout';
export type {FeatureOnboardingStep} from './types';
