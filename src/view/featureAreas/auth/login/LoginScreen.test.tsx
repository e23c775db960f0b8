import {legacy_createStore} from 'redux';
import {actionTypes} from '#/actions/actionTypes';
import {initialize, logout, setBiometricsAuthenticationStatus} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import type {AppStore} from '#/reducers/store';
import {act, press, render, screen} from '#/testing';
import {AppProviders} from '#/view/AppRoot/AppProviders';
import {LoginScreen} from './LoginScreen';

async function show(...actions: AppAction[]) {
  const store = legacy_createStore(rootReducer) as AppStore;
  for (const action of actions) store.dispatch(action);
  await render(
    <AppProviders store={store}>
      <LoginScreen />
    </AppProviders>,
  );
  return store;
}

const startWith = (state: object) => initialize(state as Parameters<typeof initialize>[0]);
const faceSignIn = {
  enabled: true,
  enrolled: true,
  optedOut: false,
  status: FETCH_STATUS.SUCCESS,
  type: 'face',
};

test.each([
  [{}, "You've successfully logged out"],
  [{isFromEmailUpdate: true}, 'Email updated successfully'],
  [{isFromEmailUpdate: true, isFromExpiredToken: true}, 'Please log in to continue'],
  [{isFromExpiredToken: true, isFromIdle: true}, "You've been logged out due to inactivity"],
])('after a sign-out with the reasons %j it says: %s', async (reasons, text) => {
  await show(logout(reasons));
  expect(screen.getByText(text)).toBeTruthy();
});

test('a sign-in by face has its button, and keeps the other one from starting a second sign-in', async () => {
  const store = await show(startWith({biometrics: faceSignIn}));
  expect(screen.getByLabelText('Toggle face id')).toBeTruthy();

  await act(
    async () => void store.dispatch(setBiometricsAuthenticationStatus({status: FETCH_STATUS.FETCHING})),
  );
  const submissions = jest.spyOn(store, 'dispatch');
  await act(async () => press(screen.getByText('Logging in...')));
  expect(submissions).not.toHaveBeenCalled();
});

test('one error shows at a time: that of a field takes the place of the last sign-in’s', async () => {
  const errorMessage = 'Incorrect email or password';
  await show({type: actionTypes.LOGIN_FAILED, errorMessage} as AppAction);
  expect(screen.getByText(errorMessage)).toBeTruthy();
  await act(async () => press(screen.getByText(copy.loginButtonLabel)));
  expect(screen.getByText(copy.required)).toBeTruthy();
  expect(screen.queryByText(errorMessage)).toBeNull();
});

test('a member blocked at a sign-in by face gets the address of support as a link', async () => {
  const errorMessage = copy.login.loginCodeToErrorMessage.ERROR_USER_ON_BLOCKLIST;
  await show({type: actionTypes.LOGIN_FAILED, errorMessage} as AppAction);
  expect(screen.getByText('support@tovra.example')).toBeTruthy();
});
