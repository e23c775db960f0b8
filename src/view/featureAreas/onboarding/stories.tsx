import {withMockStore} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import type {UserState} from '#/reducers/root/user';
import {OnboardingFlow} from './OnboardingFlow';

const offer = {
  expirationDate: null,
  offeredLimitMax: 1500,
  offeredLimitMin: 500,
  originalLimit: 300,
  status: CreditLineUpgradeStatus.NOT_STARTED,
  upgradedLimit: null,
};

const storyOf = (
  onboardingStep: OnboardingSteps,
  creditLineUpgrade: UserState['creditLineUpgrade'] = offer,
) => {
  const Store = withMockStore({
    user: {
      ...initialState.user,
      creditLineUpgrade,
      firstName: 'Jordan',
      onboardingProgress: 0.4,
      onboardingStep,
    },
  });
  return () => (
    <Store>
      <OnboardingFlow />
    </Store>
  );
};

const {LINE_UPGRADE_OFFER} = OnboardingSteps;

const stories: StoryGroup[] = [
  {
    title: 'Onboarding/Steps',
    stories: Object.fromEntries(Object.values(OnboardingSteps).map(step => [step, storyOf(step)])),
  },
  {
    title: 'Onboarding/Higher limit',
    stories: {
      decided: storyOf(LINE_UPGRADE_OFFER, {
        ...offer,
        status: CreditLineUpgradeStatus.COMPLETE,
        upgradedLimit: 1450,
      }),
      pending: storyOf(LINE_UPGRADE_OFFER, {...offer, status: CreditLineUpgradeStatus.TECHNICAL_ISSUES}),
    },
  },
];

export default stories;
