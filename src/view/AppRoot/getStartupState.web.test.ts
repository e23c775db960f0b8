import {TextDecoder} from 'node:util';
import {initialAuthState} from '#/reducers/root/meta/auth';
import {biometricsService} from '#/services/biometricCredentials';
import {readOpeningAddress} from '#/services/openingAddress';
import {sessionStore} from '#/services/sessionStore';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {initialize} from '#/services/telemetry';
import {getStartupState} from './getStartupState';

jest.mock('#/services/openingAddress');

const tokenThatEndsAt = (seconds: number, uuid = 'u') =>
  `header.${btoa(JSON.stringify({exp: seconds, uuid}))}.signature`;
const valid = tokenThatEndsAt(Date.now() / 1000 + 60);
const expired = tokenThatEndsAt(Date.now() / 1000 - 60);

const openedAt = (pathname: string, searchParams: Record<string, string> = {}) =>
  jest.mocked(readOpeningAddress).mockResolvedValue({pathname, searchParams});

// Browsers have it; the simulated one of these tests lacks it.
Object.assign(globalThis, {TextDecoder});

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  initialize({storageInterface: sessionStore});
});
afterEach(() => jest.restoreAllMocks());

test.each([
  {pathname: '/app/verify-id', urlToken: valid, isAccepted: true},
  {pathname: '/app/verify-id', urlToken: expired, isAccepted: false},
  {pathname: '/app/verify-id', urlToken: 'anything', isAccepted: false},
  {pathname: '/app/payments', urlToken: valid, isAccepted: false},
])('a session in the address $pathname is taken: $isAccepted', async ({pathname, urlToken, isAccepted}) => {
  openedAt(pathname, {transactionId: '1', urlToken});
  const params = isAccepted ? {transactionId: '1', urlToken} : {transactionId: '1'};
  const state = await getStartupState();
  expect(state).toMatchObject({...params, pathname, searchParams: params});
  expect('urlToken' in state).toBe(isAccepted);
});

test.each([
  ['u', true],
  ['somebody else', false],
])('beside the session of member %s, the one in the address is taken: %s', async (uuid, isAccepted) => {
  const stored = tokenThatEndsAt(Date.now() / 1000 + 60, uuid);
  await sessionStore.set('authToken', stored);
  openedAt('/app/verify-id', {urlToken: valid});
  const state = await getStartupState();
  expect(state).toMatchObject({authToken: stored});
  expect('urlToken' in state).toBe(isAccepted);
});

test('an address cannot speak for the device', async () => {
  openedAt('/login', {authToken: valid, biometrics: 'on', rememberedEmail: 'a@b.c', token: 'reset'});
  expect(await getStartupState()).toMatchObject({
    authToken: null,
    biometrics: initialAuthState.biometrics,
    rememberedEmail: null,
    token: 'reset',
  });
});

test('what cannot be read is empty, and the rest arrives', async () => {
  openedAt('/login');
  await AsyncStorage.set(storageKeys.REMEMBERED_EMAIL, 'a@b.c');
  jest.spyOn(biometricsService, 'isEnabled').mockRejectedValue(new Error('no sensor'));
  jest.spyOn(sessionStore, 'get').mockRejectedValue(new Error('locked'));
  expect(await getStartupState()).toEqual({
    authToken: null,
    biometrics: initialAuthState.biometrics,
    hasSeenSplash: false,
    pathname: '/login',
    rememberedEmail: 'a@b.c',
    searchParams: {},
  });
});
