import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {LoadingCard} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/LoadingCard',
    decorators: [withWrapper({margin: 50, width: 370})],
    stories: {regular: () => <LoadingCard />},
  },
];

export default stories;
