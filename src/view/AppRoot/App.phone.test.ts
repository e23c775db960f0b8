import {createElement} from 'react';
import {Image} from 'react-native';
import {runtimeFlags} from '#/services/runtimeFlags';
import {act, press, render, screen, type, waitFor} from '#/testing';
import {nodeFetch} from '#/testing/nodeFetch';
import {secrets} from '#/testing/secureStore';
import {INITIAL_PASSWORD} from '../../../testServer/members';
import {startTestServer} from '../../../testServer/server';
import './configure';
import {App} from './App';

/** The whole application as a phone runs it. Only what the phone itself does is made up. */

jest.mock('expo-secure-store', () => require('#/testing/secureStore'));
jest.mock('expo-crypto', () => ({randomUUID: () => require('node:crypto').randomUUID()}));

jest.mock('@segment/analytics-react-native', () => ({}));
jest.mock('@sentry/react-native', () => ({}));
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => ({remove() {}}),
  getLastNotificationResponse: () => null,
  getPermissionsAsync: async () => ({granted: false}),
  setNotificationHandler() {},
}));

/** What loads ahead would still be compiled when the test is over. */
jest.mock('#/services/calm', () => ({
  ...jest.requireActual('#/services/calm'),
  calm: new Promise(() => {}),
}));

globalThis.fetch = nodeFetch;

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  runtimeFlags.API = server.url;
});
afterAll(() => server.close());

const launch = () => render(createElement(App));
/** Long enough for a machine that compiles each screen for the first time. */
const find = (testID: string) => waitFor(() => screen.getByTestId(testID), {timeout: 90_000});
const pressOn = (element: Parameters<typeof press>[0]) => act(async () => press(element));

test('greets, signs in, shows the account and signs out; the next start begins with the sign-in', async () => {
  const prefetch = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const {unmount} = await launch();
  await pressOn(await find('login_splash_button'));
  expect(prefetch).toHaveBeenCalledWith(expect.stringMatching(/^https:.*splash1\.png$/));

  const email = await find('login_email_field');
  await act(async () => type(email, 'persona-201@ex.test'));
  await act(async () => type(screen.getByTestId('login_password_field'), INITIAL_PASSWORD));
  await pressOn(screen.getByTestId('login_button'));
  expect(await find('currentBalance')).toHaveTextContent('$932.94');
  expect(await find('available')).toHaveTextContent(/\$2,067\.06/);

  expect(secrets.has('authToken')).toBe(true);
  await pressOn(screen.getByLabelText('Settings'));
  await pressOn(await find('LogoutButton'));
  await find('login_email_field');
  expect(secrets.has('authToken')).toBe(false);

  await unmount();
  await launch();
  await find('login_email_field');
}, 180_000);
