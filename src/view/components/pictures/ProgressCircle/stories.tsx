import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {ProgressCircle} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/ProgressCircle',
    decorators: [withWrapper({marginTop: 50, width: 375})],
    stories: {
      empty: () => <ProgressCircle current={0} max={4} />,
      '25% full': () => <ProgressCircle current={1} max={4} />,
      '33% full': () => <ProgressCircle current={1} max={3} />,
      'half-full': () => <ProgressCircle current={2} max={4} />,
      '75% full': () => <ProgressCircle current={3} max={4} />,
      '99% full': () => <ProgressCircle current={99} max={100} />,
      full: () => <ProgressCircle current={4} max={4} />,
    },
  },
];

export default stories;
