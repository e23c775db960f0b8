import {legacy_createStore} from 'redux';
import {initialState, rootReducer} from '#/reducers/root';
import type {AppStore} from '#/reducers/store';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';
import {act, press, render, screen, within} from '#/testing';
import {AppProviders} from '#/view/AppRoot/AppProviders';
import {DevMenuModal} from './DevMenuModal';

const tap = (element: unknown) => act(async () => press(element as never));
const persona = () => within(screen.getByTestId('select-persona') as never);

async function choose(testID: string, label: string) {
  await tap(screen.getByTestId(testID));
  await tap(screen.getAllByText(label).at(-1));
  await tap(screen.getAllByTestId('drawer-done').at(-1));
}

test('another category brings its own sample members, and "Cancel" forgets them', async () => {
  Object.assign(runtimeFlags, {API: settings.TOVRA_API_DEV, PERSONA: '204'});
  const flagsBefore = {...runtimeFlags};
  const store = legacy_createStore(rootReducer, initialState) as AppStore;
  const dispatch = jest.spyOn(store, 'dispatch');
  await render(
    <AppProviders store={store}>
      <DevMenuModal />
    </AppProviders>,
  );
  await tap(screen.getByTestId('DevMenuButton'));
  expect(persona().getByText('204')).toBeTruthy();

  await choose('select-persona-category', 'Issue');
  expect(persona().getByText('301')).toBeTruthy();
  await choose('select-persona', '312');
  expect(persona().getByText('312')).toBeTruthy();

  await tap(screen.getAllByText('Cancel')[0]);
  expect(screen.queryByTestId('NativeDevMenu')).toBeNull();
  expect(runtimeFlags).toEqual(flagsBefore);
  expect(dispatch).not.toHaveBeenCalled();
});
