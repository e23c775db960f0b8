import {legacy_createStore} from 'redux';
import {initialize} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {rootReducer} from '#/reducers/root';
import type {AppStore} from '#/reducers/store';
import {act, press, render, screen} from '#/testing';
import {AppProviders} from '#/view/AppRoot/AppProviders';
import {Biometrics} from './Biometrics';

async function show(type: string | null, hasSession = true) {
  const store = legacy_createStore(rootReducer) as AppStore;
  store.dispatch(
    initialize({biometrics: {enabled: true, enrolled: false, optedOut: false, type}}) as AppAction,
  );
  if (hasSession) store.dispatch({type: 'AUTH_TOKEN_VALIDATED'});
  await render(
    <AppProviders store={store}>
      <Biometrics />
    </AppProviders>,
  );
  return store;
}

test.each([
  ['face', 'Use Face ID', {enrolled: true, optedOut: false}],
  ['fingerprint', 'No thanks', {enrolled: false, optedOut: true}],
])('a phone with %s takes the answer "%s"', async (type, answer, expected) => {
  const store = await show(type);
  await act(async () => press(screen.getByText(answer)));
  expect(store.getState().meta.auth.biometrics).toMatchObject(expected);
});

test.each([
  ['a device without any', null, true],
  ['a link without a sign-in', 'face', false],
])('%s leads to the login form', async (_, type, hasSession) => {
  const store = await show(type, hasSession);
  expect(store.getState().router.location).toBe('/login');
});
