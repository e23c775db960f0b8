import {action} from '#/catalogue/actions';
import {withMockedPersonaStore, withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {copy} from '#/copy/copy';
import {CardStateFactory} from '#/mocks/factories/card';
import {NotificationStyle} from '#/view/components/notices/Notification';
import {CreditIncreaseCard} from './CreditIncreaseCard';
import {FeatureOnboarding} from './FeatureOnboarding';
import {InnerNotice} from './InnerNotice';
import {getZentFeatureOnboardingSteps} from './onboardingSteps';
import {PressableCardHeader} from './PressableCardHeader';
import {NotificationCreditOffTrack} from './score/NotificationCreditOffTrack';
import {Tovra2UpgradeCard} from './Tovra2UpgradeCard';
import {Zent} from './Zent';

const {awaitingStatement, missedPayment, paymentOffTrack, paymentScheduled, skippedMonth} =
  copy.zent.notification;
const {lightestGray, lightestGreen, lightYellow} = NotificationStyle;

const notices = {
  'New Zent user waiting for first statement': [awaitingStatement, lightestGray],
  'user missed payment': [missedPayment, lightestGray],
  'user has scheduled a payment': [paymentScheduled, lightestGreen],
  'user has skipped month of no activity in their streak': [skippedMonth, lightestGray],
} as const;

/** Whether there are several payments, are still to be made, cover the minimum, and cover the paydown. */
const offTrack: Record<string, Parameters<typeof paymentOffTrack.text>> = {
  'user has multiple scheduled payments that do not meet minimum, but meet paydown': [
    true,
    true,
    false,
    true,
  ],
  'user has multiple scheduled payments that do not meet paydown, but meet minimum': [
    true,
    true,
    true,
    false,
  ],
  'user has multiple scheduled payments that do not meet minimum or the paydown': [true, true, false, false],
  'user has multiple payments that do not meet minimum, but meet paydown': [true, false, false, true],
  'user has multiple payments that do not meet paydown, but meet minimum': [true, false, true, false],
  'user has multiple payments that do not meet minimum or the paydown': [true, false, false, false],
  'user has one scheduled payments that do not meet minimum, but meets paydown': [false, true, false, true],
  'user has one scheduled payments that do not meet paydown, but meets minimum': [false, true, true, false],
  'user has one scheduled payments that do not meet minimum or the paydown': [false, true, false, false],
  'user has one payment that does not meet minimum, but meets paydown': [false, false, false, true],
  'user has one payment that does not meet paydown, but meets minimum': [false, false, true, false],
  'user has one payment that does not meet minimum or the paydown': [false, false, false, false],
};

const members = {
  101: 'new user',
  102: 'accepted offer',
  103: 'expired offer',
  201: 'pending balance',
  202: 'scheduled success',
  203: 'full streak no offer',
  204: 'declined offer',
  301: 'pending offer',
};

const stories: StoryGroup[] = [
  ...Object.entries({'': 440, 'Small ': 330}).map(([size, width]) => ({
    title: 'Atoms/Zent/FeatureCard',
    decorators: [
      withWrapper({height: 300, width}),
      withMockStore({card: CardStateFactory.build({allocatedCreditLimit: 500})}),
    ],
    stories: {
      [`${size}Credit Increase Card, limit of $500`]: CreditIncreaseCard,
      [`${size}Tovra 2 Upgrade Card`]: Tovra2UpgradeCard,
    },
  })),
  ...Object.entries(members).map(([id, state]) => ({
    title: 'Screens/Zent',
    decorators: [withWrapper({width: 400}), withModals, withMockedPersonaStore(CARD_PROGRAM.TOVRA_2, id)],
    stories: {[`persona ${id} - ${state}`]: () => <Zent />},
  })),
  {
    title: 'Onboarding/FeatureOnboarding',
    decorators: [withModals, withMockStore()],
    stories: {
      Zent: () => (
        <FeatureOnboarding
          onFinish={action('End')}
          steps={getZentFeatureOnboardingSteps(50)}
          tracking={{feature: 'test', location: 'test'}}
          visible
        />
      ),
    },
  },
  {
    title: 'Atoms/PressableCardHeader',
    decorators: [withWrapper({backgroundColor: 'white', marginTop: 25})],
    stories: {
      default: () => (
        <PressableCardHeader onPress={action('onPress')} text={copy.zent.paymentStreak.header} />
      ),
    },
  },
  {
    title: 'Atoms/Zent/Notification',
    decorators: [withWrapper(), withMockStore()],
    stories: {
      ...storiesOf(notices, ([innerText, notificationStyle]) => (
        <InnerNotice innerText={innerText} notificationStyle={notificationStyle} />
      )),
      ...storiesOf(
        {
          "user's credit score has dropped below target: 600": 600,
          "user's credit score has dropped below target: 635": 635,
        },
        target => <NotificationCreditOffTrack creditTarget={target} />,
      ),
      ...storiesOf(offTrack, payments => (
        <InnerNotice innerText={paymentOffTrack.text(...payments)} notificationStyle={lightYellow} />
      )),
    },
  },
];

export default stories;
