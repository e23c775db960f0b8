/*
 * Lists the catalogue's examples of the streak's parts, from a single month up to the details.
 * Each record maps a story's name to the fields that set it apart, and storiesOf joins it with a
 * function that draws it. Months and rows come straight from the display factories, so they can
 * show looks that the mapping from a streak doesn't give. Cards and summaries are built as whole
 * streaks and go through the real rules for icons, notices and amounts.
 */
import {mapValues} from 'es-toolkit/object';
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {CurrentCycleStatus} from '#/constants/paymentStreak';
import {copy} from '#/copy/copy';
import {PaymentStreakFactory, paymentHistoryItemFactory} from '#/mocks/factories/zent';
import {nextCycleFailPaymentStreak} from '#/mocks/fixtures/zent';
import type {PaymentStreak} from '#/reducers/root/zent';
import theme from '#/view/styles/theme';
import {MonthStreak, MonthStreakItem} from './MonthStreak';
import type {MonthStreakDisplayItem} from './monthStreak';
import {monthStreakItemFactory, sixMonthStreakFactory} from './monthStreakFactory';
import {PaymentStreakCard} from './PaymentStreakCard';
import {PaymentSummaryModal} from './PaymentSummaryModal';
import {ReminderBarCTA} from './ReminderBarCTA';

type Month = Partial<MonthStreakDisplayItem>;

const clock = 'ic_circle_clock-1';
const cross = 'ic_circle_x_knockout';
const current = {isCurrent: true};

/**
 * An entry names only what differs from the factory's month, a lighterGrayDF check that isn't
 * current. That is why gray is empty, and why successful changes the color alone.
 */
const months: Record<string, Month> = {
  green: {icon: clock, iconColor: 'green'},
  gray: {},
  yellow: {icon: clock, iconColor: 'richYellow'},
  unsuccessful: {icon: cross, iconColor: 'darkGray'},
  successful: {iconColor: 'darkGray'},
  scheduled: {icon: clock, iconColor: 'darkGray'},
  current: {...current, iconColor: 'green'},
};

/** How January and February stand; the months after them are still to come. */
const streaks: Record<string, [january: Month, february?: Month]> = {
  'successful payment': [{...current, iconColor: 'green'}],
  'scheduled payment': [{...current, icon: clock, iconColor: 'green'}],
  'successful payment for a statement, and the time has passed for that statement': [
    {iconColor: 'green'},
    current,
  ],
  'on time payment but not enough.': [{icon: cross, iconColor: 'richYellow'}, current],
  'scheduled payment covers minimum but does not meet the 15% paydown requirement.': [
    {...current, icon: clock, iconColor: 'richYellow'},
  ],
  'payment covers minimum but does not meet the 15% paydown requirement.': [
    {...current, iconColor: 'richYellow'},
  ],
  'off track with payments': [{...current, icon: cross}],
  'missed payment': [{icon: cross}, current],
};
/**
 * Seven names, while a streak above describes one or two months. Past those, first[index] is
 * undefined, and spreading undefined adds nothing, so the remaining months keep the factory's
 * look.
 */
const monthNames = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul'];

const {NO_STATEMENT, POSTED_INSUFFICIENT, POSTED_SUCCESS, SCHEDULED_INSUFFICIENT, SCHEDULED_SUCCESS} =
  CurrentCycleStatus;

/**
 * Fields left out come from PaymentStreakFactory. In both entries with 10 paid, the 23 remaining
 * is the larger target less what was paid, 33 - 10. The first reaches its paydown target of 10 but
 * not its minimum of 33; the second reaches neither 25 nor 33.
 */
const cards: Record<string, Partial<PaymentStreak>> = {
  'new Zent user waiting for first statement': {cycleStatus: NO_STATEMENT},
  'new Zent user with first statement': {remainingTotalPaymentAmount: 500, targetTotalPaymentAmount: 500},
  'user has scheduled a payment': {cycleStatus: SCHEDULED_SUCCESS},
  'made a successful payment, therefore no need to show a submit button': {cycleStatus: POSTED_SUCCESS},
  'user has multiple scheduled payments that do not meet minimum, but meet paydown': {
    billedMinPay: 33,
    cycleStatus: SCHEDULED_INSUFFICIENT,
    paydownTargetAmount: 10,
    remainingTotalPaymentAmount: 23,
    totalPaymentAmount: 10,
  },
  'paid on time but not enough': {
    billedMinPay: 25,
    cycleStatus: POSTED_INSUFFICIENT,
    paydownTargetAmount: 33,
    remainingTotalPaymentAmount: 23,
    totalPaymentAmount: 10,
  },
  'off track with payments': nextCycleFailPaymentStreak,
};

/**
 * In the entry with the reminder bar, the 25 paid just reaches the minimum but not the 225, which
 * leaves 200. The missed payment sets the remaining amount to 0 after the fixture is spread, so
 * the bar stays away whatever the fixture holds.
 */
const summaries: Record<string, Partial<PaymentStreak>> = {
  'awaiting first statement': {cycleStatus: NO_STATEMENT},
  'all paid': {cycleStatus: POSTED_SUCCESS, monthStreak: paymentHistoryItemFactory.allPaid()},
  'one paid, one off track, with reminder bar': {
    billedMinPay: 25,
    cycleStatus: SCHEDULED_INSUFFICIENT,
    paydownTargetAmount: 225,
    remainingTotalPaymentAmount: 200,
    totalPaymentAmount: 25,
  },
  'missed payment': {...nextCycleFailPaymentStreak, remainingTotalPaymentAmount: 0},
};

const {creditUtilization, linkAccounts, makePayment} = copy.reminderBarCTA;
/**
 * The bar takes its text as a string, but makePayment.text is a function of amount and month, so
 * it is called here. The spread has to come first, or the function would replace the result.
 */
const reminders = {
  'Credit Modal - Link Accounts': linkAccounts,
  'Credit Modal - Credit Utilization': creditUtilization,
  'Payment Modal - Make Payment': {...makePayment, text: makePayment.text('600', 'Jan')},
};

const {black, lightestGray} = theme.colors;

/**
 * Sixteen months of at least 44 each need 704, more than the wrapper's 370, so the scrollable row
 * does scroll, while seven need only 308. The card opens its details in a Modal and therefore gets
 * withModals; the summary is drawn directly, without one.
 */
const stories: StoryGroup[] = [
  {
    title: 'Atoms/Zent/MonthStreak/Item',
    stories: storiesOf(months, month => <MonthStreakItem {...monthStreakItemFactory.build(month)} />),
  },
  {
    title: 'Atoms/Zent/MonthStreak',
    decorators: [withWrapper({width: 370})],
    stories: storiesOf(
      {
        ...mapValues(streaks, first =>
          monthNames.map((month, index) => monthStreakItemFactory.build({...first[index], month})),
        ),
        scrollable: monthStreakItemFactory.buildList(16, current),
        ...mapValues(sixMonthStreakFactory.buildStreak, buildStreak => buildStreak()),
      },
      items => <MonthStreak items={items} onPress={action('onPress')} />,
    ),
  },
  {
    title: 'Atoms/Zent/PaymentStreakCard',
    decorators: [
      withWrapper({backgroundColor: lightestGray, padding: 10, width: 370}),
      withModals,
      withMockStore(),
    ],
    stories: storiesOf(cards, streak => (
      <PaymentStreakCard
        status={FETCH_STATUS.SUCCESS}
        streak={PaymentStreakFactory.build(streak)}
        trackingLocation="catalogue"
      />
    )),
  },
  {
    title: 'Atoms/ReminderBarCTA',
    decorators: [
      withWrapper({backgroundColor: lightestGray, height: 500, justifyContent: 'flex-end', width: 375}),
    ],
    stories: storiesOf(reminders, reminder => <ReminderBarCTA {...reminder} onPress={action('onPress')} />),
  },
  {
    title: 'Modals/PaymentSummaryModal',
    decorators: [
      withMockStore(),
      withWrapper({backgroundColor: black, height: 700, justifyContent: 'flex-end', padding: 16, width: 400}),
    ],
    stories: storiesOf(summaries, streak => (
      <PaymentSummaryModal
        cancelAction={action('cancelAction')}
        paymentStreak={PaymentStreakFactory.build(streak)}
        trackingLocation="catalogue"
      />
    )),
  },
];

export default stories;
