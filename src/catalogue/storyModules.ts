/// <reference types="expo/types/metro-require" />
import type {StoryGroup} from './stories';

/** Every `stories.tsx` of the views; the bundler puts the list together. */
const modules = require.context('../view', true, /\/stories\.tsx$/);

export const storyGroups: readonly StoryGroup[] = modules
  .keys()
  .flatMap(path => modules<{default: readonly StoryGroup[]}>(path).default);
