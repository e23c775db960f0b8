import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {NotificationBubble} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/NotificationBubble',
    decorators: [withWrapper({width: 350})],
    stories: storiesOf(
      {
        update: {ctaText: 'Pay now', text: 'You have a payment due in 5 days'},
        confirm: {ctaText: 'Edit', text: 'Your payment of $100 is scheduled for Jun 3'},
        danger: {ctaText: 'Pay today', text: 'Your payment is 3 days past due'},
        update_light: {ctaText: 'Unfreeze', text: 'Your card is frozen'},
      },
      (texts, style) => (
        <NotificationBubble {...texts} notificationBubbleStyle={style} onPress={action('pressed')} />
      ),
    ),
  },
];

export default stories;
