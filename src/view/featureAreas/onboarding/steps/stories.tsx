import {withMockedPersonaStore, withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS} from '#/constants/featureFlags';
import {CardStateFactory} from '#/mocks/factories/card';
import {ActivateCardStep} from './ActivateCardStep';
import {AutoPayStep} from './AutoPayStep';
import {CreditDetailsStep} from './CreditDetailsStep';

const {TOVRA_1, TOVRA_1_ARDO, TOVRA_2} = CARD_PROGRAM;

const programs = {'Tovra 2': TOVRA_2, 'Tovra 1': TOVRA_1, 'Tovra 1 Ardo': TOVRA_1_ARDO};

const CreditDetails = () => <CreditDetailsStep.Presentation isCardReady userFullName="Maya Okafor" />;

const stories: StoryGroup[] = [
  {
    title: 'Onboarding/Steps',
    decorators: [withMockedPersonaStore(TOVRA_2, '101'), withModals],
    stories: {ActivateCard: () => <ActivateCardStep />},
  },
  {
    title: 'Onboarding/Steps',
    decorators: [withWrapper({height: 800, width: 350})],
    stories: {
      AutoPay: () => (
        <AutoPayStep.Presentation variation={AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS.SEGMENT_1} />
      ),
    },
  },
  ...Object.entries(programs).map(([name, program]) => ({
    title: 'Onboarding/Steps/CreditDetailsStep',
    decorators: [
      withWrapper({width: 400}),
      withMockStore({
        card: CardStateFactory.build({program}),
        cashback: {...initialState.cashback, rate: program === TOVRA_2 ? 0.015 : null},
      }),
    ],
    stories: {[`${name} - Credit Details`]: CreditDetails},
  })),
];

export default stories;
