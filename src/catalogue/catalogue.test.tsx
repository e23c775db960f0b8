import {Text} from 'react-native';
import {setRoute} from '#/actions/creators';
import {CARD_PROGRAM} from '#/constants/card';
import {cardProgramSelector} from '#/selectors/card';
import {isImpersonatingSelector} from '#/selectors/meta';
import {routerLocationSelector} from '#/selectors/router';
import {act, press, render, screen} from '#/testing';
import {AppProviders} from '#/view/AppRoot/AppProviders';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {ComponentCatalogue} from './ComponentCatalogue';
import {withMockedDate, withMockedPersonaStore, withMockStore} from './decorators';
import {initialState} from './initialState';
import {createMockStore} from './mockStore';
import type {StoryGroup} from './stories';

jest.mock('./storyModules', () => ({storyGroups: []}));

function StoreContent() {
  const dispatch = useAppDispatch();
  const program = useAppSelector(cardProgramSelector);
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  const location = useAppSelector(routerLocationSelector);
  return (
    <Text
      onPress={() => dispatch(setRoute('/elsewhere'))}
    >{`program ${program} ${isImpersonating} "${location}"`}</Text>
  );
}
const Year = () => <Text>{new Date().getFullYear()}</Text>;

const groups: StoryGroup[] = [
  {
    title: 'Atoms/Store',
    decorators: [withMockedPersonaStore(CARD_PROGRAM.TOVRA_2, '201')],
    stories: {'of a member': StoreContent},
  },
  {title: 'Atoms/Store', decorators: [withMockStore()], stories: {'of nobody': StoreContent}},
  {title: 'Clock', decorators: [withMockedDate()], stories: {stopped: Year}},
  {
    title: 'Clock',
    decorators: [withMockedDate()],
    parameters: {mockedDate: new Date(2021, 5)},
    stories: {'by parameter': Year},
  },
  {title: 'Clock', stories: {running: Year}},
];

const openCatalogue = () =>
  render(
    <AppProviders store={createMockStore(initialState)}>
      <ComponentCatalogue groups={groups} />
    </AppProviders>,
  );

const open = async (...names: string[]) => {
  for (const name of names) await act(async () => press(screen.getAllByText(name).at(-1) as never));
};

test('a story sees its own store, which nothing changes, and reports what is dispatched to it', async () => {
  await openCatalogue();
  await open('All stories', 'Store');
  expect(screen.getByText('program 2 true ""')).toBeTruthy();
  await open('program 2 true ""');
  expect(screen.getByText(/^SET_ROUTE .*elsewhere/)).toBeTruthy();
  expect(screen.getByText('program 2 true ""')).toBeTruthy();

  await open('All stories', 'of nobody');
  expect(screen.getByText('program null false ""')).toBeTruthy();
  expect(screen.queryByText(/^SET_ROUTE/)).toBeNull();
});

test('the clock stands still only for the story that asks for it', async () => {
  const year = String(new Date().getFullYear());
  await openCatalogue();
  await open('All stories', 'Clock');
  expect(screen.getByText(/^19(69|70)$/)).toBeTruthy();
  await open('All stories', 'by parameter');
  expect(screen.getByText('2021')).toBeTruthy();
  await open('All stories');
  expect(String(new Date().getFullYear())).toBe(year);
  await open('running');
  expect(screen.getByText(year)).toBeTruthy();
});
