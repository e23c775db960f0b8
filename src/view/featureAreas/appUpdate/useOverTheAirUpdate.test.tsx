import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {initialState, rootReducer} from '#/reducers/root';
import * as authToken from '#/services/authToken';
import {updates} from '#/services/updates';
import {act, press, render, screen} from '#/testing';
import {useOverTheAirUpdate} from './useOverTheAirUpdate';

const onFailure = jest.fn();

function UpdateButton() {
  const {isApplyingUpdate, updateOverTheAir} = useOverTheAirUpdate();
  return (
    <Text onPress={() => updateOverTheAir().catch(onFailure)}>
      {isApplyingUpdate ? 'Updating' : 'Update'}
    </Text>
  );
}

/** Presses the button, and tells where the member is afterwards. */
async function pathAfterUpdate() {
  const router = {...initialState.router, location: '/forcedUpdate'};
  const store = legacy_createStore(rootReducer, {...initialState, router});
  await render(
    <Provider store={store}>
      <UpdateButton />
    </Provider>,
  );
  await act(async () => press(screen.getByText('Update')));
  expect(screen.getByText('Update')).toBeTruthy();
  return store.getState().router.location;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  {token: 'session', path: '/app'},
  {token: null, path: '/login'},
])('without a newer program the member goes on to $path', async ({path, token}) => {
  jest.spyOn(updates, 'fetch').mockResolvedValue({isNew: false});
  jest.spyOn(authToken, 'getAuthTokenIfValid').mockResolvedValue(token);
  expect(await pathAfterUpdate()).toBe(path);
});

test('a newer program starts the application anew', async () => {
  jest.spyOn(updates, 'fetch').mockResolvedValue({isNew: true});
  const reload = jest.spyOn(updates, 'reload').mockResolvedValue();
  expect(await pathAfterUpdate()).toBe('/forcedUpdate');
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a failed update can be tried again', async () => {
  jest.spyOn(updates, 'fetch').mockRejectedValue(new Error('offline'));
  expect(await pathAfterUpdate()).toBe('/forcedUpdate');
  expect(onFailure).toHaveBeenCalledWith(new Error('offline'));
});
