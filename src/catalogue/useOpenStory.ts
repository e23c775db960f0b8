import {useEffect, useEffectEvent, useState} from 'react';
import {typedSearchParams} from '#/mocks/chosenPersona';
import {AsyncStorage} from '#/services/storage';
import {actionLog} from './actions';
import type {Story} from './shelves';

const STORAGE_KEY = 'catalogueStory';

/**
 * The story that shows, and what opens another. The catalogue begins with the component that the page's address
 * names, as in "?catalogue=Atoms/Tag", else with the story of the last time.
 */
export function useOpenStory(stories: readonly Story[]) {
  const [id, setId] = useState(() => stories.find(({title}) => title === typedSearchParams.catalogue)?.id);
  const openLast = useEffectEvent(() => {
    if (id !== undefined) return;
    const openFirst = () => setId(stories[0]?.id);
    AsyncStorage.get(STORAGE_KEY).then(
      lastId => (stories.some(story => story.id === lastId) ? setId(lastId!) : openFirst()),
      openFirst,
    );
  });
  useEffect(() => openLast(), []);

  const open = (story: Story) => {
    actionLog.clear();
    setId(story.id);
    AsyncStorage.set(STORAGE_KEY, story.id);
  };
  return {open, story: stories.find(story => story.id === id)};
}
