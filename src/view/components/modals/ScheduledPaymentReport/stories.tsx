/*
 * Adds one story to the catalogue: the indicator with an amount of 2200.35, inside a wrapper 500
 * high and 300 wide.
 */
import {withSafeArea, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {PaymentScheduledIndicator} from './PaymentScheduledIndicator';

const stories: StoryGroup[] = [
  {
    title: 'Modals/ScheduledPaymentReport/ScheduledPaymentSuccessIndicator',
    decorators: [withWrapper({height: 500, width: 300}), withSafeArea],
    stories: {regular: () => <PaymentScheduledIndicator paymentAmount={2200.35} />},
  },
];

export default stories;
