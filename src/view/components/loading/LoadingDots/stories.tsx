import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {LoadingDots} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/LoadingDots',
    decorators: [withWrapper({margin: 50, width: 370})],
    stories: {regular: () => <LoadingDots />},
  },
];

export default stories;
