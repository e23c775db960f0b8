import {action} from '#/catalogue/actions';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Notification, NotificationStyle} from '#/view/components/notices/Notification';
import {PIIWrapper} from '.';

const stories = [false, true].map(
  (exclude): StoryGroup => ({
    title: 'Atoms/PIIWrapper/Notification',
    decorators: [
      withMockStore(),
      withWrapper({width: 700}),
      ({children}) => <PIIWrapper exclude={exclude}>{children}</PIIWrapper>,
    ],
    stories: {
      [exclude ? 'exclude' : 'mask']: () => (
        <Notification
          iconName="ic_circle_x-1"
          innerText="This is a very private notification! I don't want anyone to see this!"
          notificationStyle={NotificationStyle.blue}
          onPress={action('pressed')}
        />
      ),
    },
  }),
);

export default stories;
