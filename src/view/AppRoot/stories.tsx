import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {NotFound} from './NotFound';

const stories: StoryGroup[] = [
  {
    title: 'Screens/NotFound',
    decorators: [withWrapper({width: 400})],
    stories: {'NotFound screen': () => <NotFound unknownLocation="hello" />},
  },
];

export default stories;
