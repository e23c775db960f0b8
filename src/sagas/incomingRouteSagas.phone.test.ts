import {addNotificationResponseReceivedListener, getLastNotificationResponse} from 'expo-notifications';
import branch from 'react-native-branch';
import {openLink} from '#/testing/links';
import {createTestStore, until} from '#/testing/testStore';

jest.mock('expo-linking', () => require('#/testing/links'));
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getLastNotificationResponse: jest.fn(),
}));
jest.mock('react-native-branch', () => ({__esModule: true, default: {subscribe: jest.fn()}}));
jest.mock('#/services/settings', () => {
  const {settings} = jest.requireActual('#/services/settings');
  return {settings: {...settings, ATTRIBUTION_KEY: 'key'}};
});

/** What the system says of a pressed notice. */
const notice = (identifier: string, data: object) =>
  ({notification: {request: {content: {data}, identifier}}}) as never;

test('links, attribution links and notices lead alike, also a link that comes while the application starts', async () => {
  const {route, start, track} = createTestStore();
  openLink('/recover-account');
  start();
  await until(() => route() === '/recover-account');

  openLink('/setup');
  await until(() => route() === '/setup');

  await until(() => jest.mocked(branch.subscribe).mock.lastCall);
  const tellOfLink = jest.mocked(branch.subscribe).mock.lastCall?.[0] as (event: object) => void;
  tellOfLink({params: {$canonical_url: 'https://app.tovra.example/login'}});
  await until(() => route() === '/login');
  expect(track).toHaveBeenCalledWith('app_opened_by_link', expect.anything());

  jest
    .mocked(addNotificationResponseReceivedListener)
    .mock.lastCall?.[0](notice('1', {notification_type: 'news', route: '/splash'}));
  await until(() => route() === '/splash');
  expect(track).toHaveBeenCalledWith('push_notification_clicked', {type: 'news'});
});

test('a notice module that fails as it starts leaves the links alive', async () => {
  jest.mocked(addNotificationResponseReceivedListener).mockImplementationOnce(() => {
    throw new Error('no notices on this phone');
  });
  jest.spyOn(console, 'error').mockImplementation();
  const {route, start} = createTestStore();
  start({pathname: '/recover-account'});
  await until(() => route() === '/recover-account');
  openLink('/setup');
  await until(() => route() === '/setup');
});

test('the notice that opened the application waits for the sign-in, and counts once', async () => {
  const opening = notice('2', {route: '/app/payments'});
  jest.mocked(getLastNotificationResponse).mockReturnValue(opening);
  const {start, state, track} = createTestStore();
  start();
  await until(() => state().router.referrerLocation === '/app/payments');
  jest.mocked(addNotificationResponseReceivedListener).mock.lastCall?.[0](opening);
  expect(track.mock.calls.filter(([event]) => event === 'push_notification_clicked')).toHaveLength(1);
});
