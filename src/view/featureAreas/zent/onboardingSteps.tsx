import {ZENT_ESTIMATED_CREDIT_LIMIT_INCREASE, ZENT_PAYDOWN_RATE} from '#/constants/zent';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import type {FeatureOnboardingStep} from './FeatureOnboarding';

const {step1, step2, step3, termsLink, welcome} = copy.zent.featureOnboardingSteps;

/** The introduction of the programme for a member whose score may fall by so many points. */
export const getZentFeatureOnboardingSteps = (threshold: number): FeatureOnboardingStep[] => [
  {
    ...welcome,
    disclaimer: welcome.disclaimer(ZENT_ESTIMATED_CREDIT_LIMIT_INCREASE),
    image: IMAGE_SOURCES.zentWelcome,
  },
  {...step1, description: step1.description(ZENT_PAYDOWN_RATE), image: IMAGE_SOURCES.zentStep1},
  {...step2, description: step2.description(threshold), image: IMAGE_SOURCES.zentStep2},
  {
    ...step3,
    disclaimer: step3.disclaimer(
      <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.zentTermsAndConditions}>
        <Text size="small" underline>
          {termsLink}
        </Text>
      </Link>,
    ),
    image: IMAGE_SOURCES.zentStep3,
  },
];
