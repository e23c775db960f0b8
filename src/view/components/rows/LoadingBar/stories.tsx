/*
 * Lists the loading bar for the catalogue, in its default size of 120 by 16.
 */
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {LoadingBar} from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/LoadingBar',
    decorators: [withWrapper({margin: 50, width: 370})],
    stories: {regular: () => <LoadingBar />},
  },
];

export default stories;
