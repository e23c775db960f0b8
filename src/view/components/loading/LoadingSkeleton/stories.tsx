import type {StoryGroup} from '#/catalogue/stories';
import {LoadingSkeleton} from '.';

const stories: StoryGroup[] = [
  {title: 'Atoms/LoadingSkeleton', stories: {regular: () => <LoadingSkeleton />}},
];

export default stories;
