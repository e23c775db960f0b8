import {withMockStore} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {PlaidOAuthConnectionStatus, POST_CONNECTION_STATUSES} from '#/constants/institutions';
import {OnboardingSteps} from '#/constants/onboardingSteps';
import type {UserState} from '#/reducers/root/user';
import {Text} from '#/view/components/text/Text';
import {OnboardingFlow} from './OnboardingFlow';
import {OnboardingStepLayout} from './OnboardingStepLayout';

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

const {institutions} = initialState;

/** Whether the next step is on its way, and what the linking of a bank is doing. */
const layouts: Record<string, [loading: boolean, bank?: Partial<typeof institutions>]> = {
  default: [false],
  'loading any external request': [true],
  'posting plaid connection': [false, {postConnectionStatus: POST_CONNECTION_STATUSES.posting}],
  'finalizing plaid OAuth connection': [
    false,
    {plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus.finalizing},
  ],
};

const stories: StoryGroup[] = [
  ...Object.entries(layouts).map(([name, [loading, bank]]) => ({
    title: 'Onboarding/OnboardingStepLayout',
    decorators: [withMockStore({institutions: {...institutions, ...bank}})],
    stories: storiesOf({[name]: loading}, isLoading => (
      <OnboardingStepLayout loading={isLoading} stepToRender={OnboardingSteps.LINK_ACCOUNTS}>
        <Text align="center" size="large">
          Test Children
        </Text>
      </OnboardingStepLayout>
    )),
  })),
  {
    title: 'Onboarding/Flow',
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
