import {AUTH_TOKEN_KEY, getAuthToken, removeAuthToken, setAuthToken} from '../authToken';
import {tabStore} from '../browserStore';
import {outsideServices} from '../outsideServices';
import {sessionStore} from '../sessionStore';
import {followOtherTabs} from '.';

const tokenOf = (uuid: string) => `header.${btoa(JSON.stringify({uuid, vph: ['619555012']}))}.signature`;

beforeEach(() => {
  outsideServices.storageInterface = sessionStore;
});

test.each([
  ['another member signed in', AUTH_TOKEN_KEY, tokenOf('ada'), tokenOf('ben'), 1],
  ['the member signed out', AUTH_TOKEN_KEY, tokenOf('ada'), null, 1],
  ['the member got a new token', AUTH_TOKEN_KEY, tokenOf('ada'), `${tokenOf('ada')}2`, 0],
  ['somebody signed in while nobody was here', AUTH_TOKEN_KEY, null, tokenOf('ben'), 0],
  ['something else was stored', 'deviceUuid', tokenOf('ada'), null, 0],
])('when in another tab %s', (_, key, oldValue, newValue, restarts) => {
  const restart = jest.fn();
  followOtherTabs(restart);
  dispatchEvent(new StorageEvent('storage', {key, oldValue, newValue}));
  expect(restart).toHaveBeenCalledTimes(restarts);
});

test('a tab with a session of its own goes on, whoever signs in elsewhere', () => {
  const restart = jest.fn();
  followOtherTabs(restart);
  tabStore.set(AUTH_TOKEN_KEY, tokenOf('ada'));
  dispatchEvent(new StorageEvent('storage', {key: AUTH_TOKEN_KEY, oldValue: tokenOf('ada'), newValue: null}));
  expect(restart).not.toHaveBeenCalled();
  tabStore.remove(AUTH_TOKEN_KEY);
});

test.each([
  ['another member has signed in', tokenOf('ben'), 1],
  ['the member has signed out', null, 1],
  ['the member has a new token', `${tokenOf('ada')}2`, 0],
])('a page that the back key brings back when %s', async (_, tokenNow, restarts) => {
  const restart = jest.fn();
  followOtherTabs(restart);
  await setAuthToken(tokenOf('ada'));
  dispatchEvent(new PageTransitionEvent('pagehide', {persisted: true}));
  await (tokenNow ? setAuthToken(tokenNow) : removeAuthToken());
  dispatchEvent(new PageTransitionEvent('pageshow', {persisted: true}));
  await getAuthToken();
  expect(restart).toHaveBeenCalledTimes(restarts);
});

test('a page that starts anew sends no call for whoever has signed in', async () => {
  // The document of these tests can't be loaded again, and says so.
  jest.spyOn(console, 'error').mockImplementation();
  followOtherTabs();
  localStorage.setItem(AUTH_TOKEN_KEY, tokenOf('ben'));
  dispatchEvent(
    new StorageEvent('storage', {key: AUTH_TOKEN_KEY, oldValue: tokenOf('ada'), newValue: tokenOf('ben')}),
  );
  const later = new Promise(resolve => setTimeout(resolve, 20, 'still waiting'));
  expect(await Promise.race([getAuthToken(), later])).toBe('still waiting');
});
