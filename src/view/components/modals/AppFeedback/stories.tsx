import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';

const widget = {
  source: AppFeedbackSource.APP_FEEDBACK,
  title: 'Some feedback title',
  trackingLocation: 'catalogue',
};

const stories: StoryGroup[] = [
  {
    title: 'Atoms/FeedbackWidget',
    decorators: [
      withWrapper({
        backgroundColor: '#f2f2f2',
        height: 300,
        justifyContent: 'center',
        padding: 15,
        width: 350,
      }),
      withModals,
      withMockStore(),
    ],
    stories: {
      'no subtitle': () => <FeedbackWidget {...widget} />,
      'with subtitle': () => (
        <FeedbackWidget {...widget} subtitle="What do you think of the Insights page?" />
      ),
    },
  },
];

export default stories;
