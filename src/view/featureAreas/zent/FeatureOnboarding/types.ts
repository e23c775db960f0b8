import type {ReactNode} from 'react';

export interface FeatureOnboardingStep {
  title: string;
  description: string;
  /** Small print; may hold links. */
  disclaimer: ReactNode;
  /** A picture's address. */
  image: string;
}
