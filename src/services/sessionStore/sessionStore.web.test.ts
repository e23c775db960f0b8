import {getAuthToken, removeAuthToken, removeTokensOfMember, setAuthToken} from '../authToken';
import {browserStore, tabStore} from '../browserStore';
import {initialize} from '../telemetry';
import {sessionStore} from '.';

const halfOpen = (uuid: string) => `header.${btoa(JSON.stringify({uuid}))}.signature`;
const open = (uuid: string) => `header.${btoa(JSON.stringify({uuid, vph: ['619555012']}))}.signature`;

const stored = () => [tabStore.get('authToken'), browserStore.get('authToken')];

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  initialize({storageInterface: sessionStore});
});

test('a tab with a session that a phone has lent leaves that of the browser alone', async () => {
  await setAuthToken(open('ada'));
  tabStore.set('authToken', open('lent'));
  expect(await getAuthToken()).toBe(open('lent'));

  await setAuthToken(open('renewed'));
  expect(stored()).toEqual([open('renewed'), open('ada')]);

  await removeAuthToken();
  expect(await getAuthToken()).toBe(open('ada'));
});

test('a session belongs to all tabs once its code was entered', async () => {
  await setAuthToken(open('ada'));
  await setAuthToken(halfOpen('ben'));
  expect(stored()).toEqual([halfOpen('ben'), open('ada')]);

  await setAuthToken(open('ben'));
  expect(stored()).toEqual([null, open('ben')]);
});

test.each([
  ['ada', null],
  ['ben', open('ben')],
])('after a lent session of ada, in the browser of %s, a log-out leaves %s', async (member, left) => {
  await setAuthToken(open(member));
  tabStore.set('authToken', open('ada'));
  await removeTokensOfMember();
  expect(stored()).toEqual([null, left]);
});
