import type {FeatureOnboardingStep} from '../types';

export interface StepContentSlidesProps {
  index: number;
  steps: readonly FeatureOnboardingStep[];
  /** Pixels between two steps. */
  width: number;
}

/** Out of sight, also for the keyboard and screen readers. */
export const aside = {'aria-hidden': true, inert: true};
