/*
 * Lists a catalogue story of the onboarding, filled with the app's own copy and pictures, so that
 * a changed text shows here by itself. The steps are put together once, as the module loads, and
 * the story hands them on under decorators for modals and a mock store.
 */
import {action} from '#/catalogue/actions';
import {withMockStore, withModals} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {ZENT_ESTIMATED_CREDIT_LIMIT_INCREASE, ZENT_PAYDOWN_RATE} from '#/constants/zent';
import {copy} from '#/copy/copy';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {FeatureOnboarding, type FeatureOnboardingStep} from '.';

const {step1, step2, step3, welcome} = copy.zent.featureOnboardingSteps;

/**
 * Where a text is a function, the call stands after the spread, so that the finished string
 * replaces it.
 */
const steps: FeatureOnboardingStep[] = [
  {
    ...welcome,
    disclaimer: welcome.disclaimer(ZENT_ESTIMATED_CREDIT_LIMIT_INCREASE),
    image: IMAGE_SOURCES.zentWelcome,
  },
  {...step1, description: step1.description(ZENT_PAYDOWN_RATE), image: IMAGE_SOURCES.zentStep1},
  {...step2, description: step2.description(50), image: IMAGE_SOURCES.zentStep2},
  {...step3, disclaimer: step3.disclaimer('terms'), image: IMAGE_SOURCES.zentStep3},
];

const stories: StoryGroup[] = [
  {
    title: 'Onboarding/FeatureOnboarding',
    decorators: [withModals, withMockStore()],
    stories: {
      Zent: () => (
        <FeatureOnboarding
          onFinish={action('End')}
          steps={steps}
          tracking={{feature: 'test', location: 'test'}}
          visible
        />
      ),
    },
  },
];

export default stories;
