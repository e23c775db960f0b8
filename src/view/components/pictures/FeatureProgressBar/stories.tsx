import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {FeatureProgressBar} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/FeatureProgressBar',
    decorators: [withWrapper({marginTop: 50, width: 375})],
    stories: {
      1: () => <FeatureProgressBar current={1} steps={4} />,
      2: () => <FeatureProgressBar current={2} steps={4} />,
      3: () => <FeatureProgressBar current={3} steps={4} />,
      4: () => <FeatureProgressBar current={4} steps={4} />,
    },
  },
];

export default stories;
