import {groupBy} from 'es-toolkit/array';
import type {StoryGroup} from './stories';

/** One story with all that it takes to show it. */
export interface Story extends Pick<StoryGroup, 'decorators' | 'parameters' | 'title'> {
  /** Tells it apart from all others, also on the next start. */
  id: string;
  name: string;
  Content: StoryGroup['stories'][string];
}

export interface Shelf {
  name: string;
  components: {name: string; stories: readonly Story[]}[];
}

/** Arranges the stories by the two parts of their titles, in the order of the alphabet. */
export function arrange(groups: readonly StoryGroup[]): Shelf[] {
  const stories = groups.flatMap(({stories, ...group}) =>
    Object.entries(stories).map(
      ([name, Content]): Story => ({...group, Content, id: `${group.title}: ${name}`, name}),
    ),
  );
  const shelves = groupBy(stories, ({title}) => (title.includes('/') ? title.split('/')[0]! : 'Other'));
  return inOrder(shelves).map(([name, ofShelf]) => ({
    name,
    components: inOrder(groupBy(ofShelf, ({title}) => title.slice(title.indexOf('/') + 1))).map(
      ([component, ofComponent]) => ({name: component, stories: ofComponent}),
    ),
  }));
}

const inOrder = <Value>(record: Record<string, Value>) =>
  Object.entries(record).sort(([one], [other]) => one.localeCompare(other));
