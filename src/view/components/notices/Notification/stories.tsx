import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Notification, type NotificationProps, NotificationStyle, NotificationType} from '.';

const winText =
  "Win a month's worth of spending on us, up to $599! To enter, pay more than your minimum. See terms.";

const {blue, gray, green, lightestGray, lightestGreen, lightYellow, pink, royalBlue, white} =
  NotificationStyle;

const notice =
  (notificationStyle: NotificationStyle, innerText: string, more?: Partial<NotificationProps>) => () => (
    <Notification
      innerText={innerText}
      notificationStyle={notificationStyle}
      onPress={action('pressed')}
      {...more}
    />
  );
const centeredAlert = {centered: true, notificationType: NotificationType.alert};

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Notification',
    decorators: [withWrapper({width: 350})],
    stories: {
      blue: notice(blue, winText, {iconName: 'ic_circle_x-1'}),
      pink: notice(pink, 'Edit', {iconName: 'ic_circle_smile_love'}),
      gray: notice(gray, 'Pay today', {iconName: 'ic_circle_smile_love'}),
      green: notice(green, 'Unfreeze', {iconName: 'ic_circle_x-1'}),
      white: notice(white, 'Unfreeze', {iconName: 'ic_circle_smile_love'}),
      'blue no icon': notice(blue, 'Pay now'),
      'firePink no icon': notice(pink, 'Edit'),
      'gray no icon': notice(gray, 'Pay today'),
      'green no icon': notice(green, 'Unfreeze'),
      'white no icon': notice(white, 'Unfreeze'),
      'yellow no icon': notice(
        lightYellow,
        'Your credit score needs to be above 600 before you can claim your credit limit increase. Learn more',
        centeredAlert,
      ),
      'light green no icon': notice(lightestGreen, 'Your payment is scheduled.', centeredAlert),
      'light gray no icon': notice(
        lightestGray,
        'Your Zent payments will start when you receive your first statement.',
        centeredAlert,
      ),
      stacked: notice(royalBlue, winText, {iconName: 'ic_circle_x-1', stacked: true}),
    },
  },
];

export default stories;
