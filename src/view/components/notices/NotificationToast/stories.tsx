import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {NotificationTypes} from '#/constants/notifications';
import {NotificationToast} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/NotificationToast',
    decorators: [withWrapper({width: 370})],
    stories: {
      success: () => <NotificationToast text="SUCCESS!" type={NotificationTypes.SUCCESS} />,
      update: () => <NotificationToast text="You turned off Face ID." type={NotificationTypes.UPDATE} />,
    },
  },
];

export default stories;
