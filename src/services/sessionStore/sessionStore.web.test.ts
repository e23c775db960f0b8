import {browserStore, tabStore} from '../browserStore';
import {sessionStore} from '.';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test('a tab with a session of its own leaves that of the browser alone', async () => {
  await sessionStore.set('authToken', 'of the browser');
  tabStore.set('authToken', 'lent');
  expect(await sessionStore.get('authToken')).toBe('lent');

  await sessionStore.set('authToken', 'renewed');
  expect([tabStore.get('authToken'), browserStore.get('authToken')]).toEqual(['renewed', 'of the browser']);

  await sessionStore.remove('authToken');
  expect(await sessionStore.get('authToken')).toBe('of the browser');
});
