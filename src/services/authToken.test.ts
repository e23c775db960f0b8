import {getAuthTokenIfValid, getUuidFromAuthToken, removeAuthToken, setAuthToken} from './authToken';
import {initialize} from './telemetry';

const stored = new Map<string, string>();
initialize({
  storageInterface: {
    get: async key => stored.get(key) ?? null,
    set: async (key, value) => void stored.set(key, value),
    remove: async key => void stored.delete(key),
  },
});

const tokenOf = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

test.each([
  ['a running session', tokenOf({exp: inSeconds(60), name: 'Zoë ÿ'}), true],
  ['a token without an end', tokenOf({uuid: 'u'}), true],
  ['an expired session', tokenOf({exp: inSeconds(-1)}), false],
  ['an unreadable end', tokenOf({exp: 'tomorrow'}), false],
  ['no token at all', 'dummyAuth', false],
])('%s', async (_, token, isValid) => {
  await setAuthToken(token);
  expect(await getAuthTokenIfValid()).toBe(isValid ? token : null);
});

test('a removed token is gone', async () => {
  await setAuthToken(tokenOf({}));
  await removeAuthToken();
  expect(await getAuthTokenIfValid()).toBeNull();
});

test('names the member', () => {
  expect(getUuidFromAuthToken(tokenOf({uuid: 'member-1'}))).toBe('member-1');
  expect(getUuidFromAuthToken(null)).toBeNull();
});
