import {AppState, type AppStateStatus} from 'react-native';
import {logout, setRoute} from '#/actions/creators';
import {noteOwnWindow} from '#/services/ownWindow';
import {openLink} from '#/testing/links';
import {createTestStore, type TestStore} from '#/testing/testStore';

jest.mock('#/services/pushNotifications', () => ({pushNotifications: {listenToTaps: () => () => {}}}));
jest.mock('expo-linking', () => require('#/testing/links'));

let app: TestStore;
const listeners = new Set<(status: AppStateStatus) => void>();
const changeTo = (status: AppStateStatus) => {
  for (const listener of listeners) listener(status);
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as typeof changeTo);
    return {remove: () => listeners.delete(listener as typeof changeTo)} as never;
  });
  app = createTestStore();
  app.start({pathname: '/login'});
  await pass(0);
  app.dispatch({type: 'LOGIN_SUCCEEDED', payload: {authToken: 'token'}});
  app.dispatch(setRoute('/app'));
});
afterEach(async () => {
  app.dispatch(logout({}));
  await pass(0);
  expect(listeners.size).toBe(0);
  jest.useRealTimers();
});

const pass = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * 60_000);
/** The phone stops the application's timers; only the clock goes on. */
const sleep = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

/** Why the session has ended, if it has. */
const end = () => {
  const {hasLoggedOut, loggedOutFromExpiredToken, loggedOutFromIdle} = app.state().meta.auth;
  if (!hasLoggedOut) return null;
  return [loggedOutFromExpiredToken && 'time', loggedOutFromIdle && 'absence'].filter(Boolean).join();
};

test.each(['/app/payments', '/onboarding', '/member-repricing', '/login'])(
  'half an hour in use ends the session on %s, short absences included',
  async path => {
    app.dispatch(setRoute(path));
    await pass(20);
    changeTo('inactive');
    await pass(4);
    changeTo('active');
    await pass(5.9);
    expect(end()).toBeNull();
    await pass(0.1);
    expect(end()).toBe('time');
    expect(app.route()).toBe('/login');
  },
);

test('each new frame around the signed-in pages begins another half hour', async () => {
  await pass(20);
  app.dispatch(setRoute('/app/payments/scheduled-payments'));
  await pass(20);
  app.dispatch(setRoute('/settlement-offers'));
  await pass(9.9);
  expect(end()).toBeNull();
  await pass(0.1);
  expect(end()).toBe('time');
});

test('five minutes away end the session, counted from the first step out of sight', async () => {
  changeTo('inactive');
  await pass(3);
  changeTo('background');
  await pass(2);
  expect(end()).toBe('absence');
});

test.each([
  [0, 4.9, null],
  [0, 5, 'absence'],
  [0, 120, 'absence'],
  [28, 4, 'time'],
])('%d minutes in use and %d of a sleeping phone end it by %s', async (used, slept, reason) => {
  await pass(used);
  changeTo('background');
  sleep(slept);
  changeTo('active');
  await pass(1);
  expect(end()).toBe(reason);
});

test('a window of our own is no absence, but takes time', async () => {
  const noteClosed = noteOwnWindow();
  changeTo('background');
  sleep(20);
  // The window may tell its outcome before the application shows again.
  noteClosed();
  changeTo('active');
  await pass(0);
  expect(end()).toBeNull();
  changeTo('background');
  sleep(6);
  changeTo('active');
  await pass(0);
  expect(end()).toBe('absence');
});

/** The phone may tell of the link before it says that the member is back, or after. */
test.each([
  ['/app/perks', 'first', '/login', '/app/perks'],
  ['/app/perks', 'last', '/login', '/app/perks'],
  ['/setup', 'first', '/setup', null],
  ['/setup', 'last', '/setup', null],
])(
  'a link to %s that wakes the phone hours later, told %s, opens %s',
  async (path, order, page, laterPage) => {
    const tell = [() => openLink(path), () => changeTo('active')];
    changeTo('background');
    sleep(120);
    for (const one of order === 'first' ? tell : tell.reverse()) one();
    await pass(0);
    expect(end()).toBe('absence');
    expect(app.route()).toBe(page);
    expect(app.state().router.referrerLocation).toBe(laterPage);
  },
);
