import {getNativeDeepLinkPath, getQuery, isOwnAddress} from './deepLinks';
import {runtimeFlags} from './runtimeFlags';
import {settings} from './settings';

afterEach(() => jest.restoreAllMocks());

describe('on the host of the live application', () => {
  test.each([
    ['https://app.tovra.example/app/payments?transactionId=1', '/app/payments'],
    ['https://APP.tovra.example/app', '/app'],
    ['https://app.tovra.example?token=1', ''],
    ['https://app.tovra.example', null],
    ['https://evil.example/app.tovra.example/app', null],
    ['https://app.tovra.example.evil.example/app', null],
    ['https://app.tovra.example@evil.example/app', null],
    ['no address', null],
    ['', null],
    [null, null],
  ])('%j leads to %j', (address, path) => {
    expect(settings.APP_ENV).toBe('production');
    expect(getNativeDeepLinkPath(address)).toBe(path);
  });
});

test('a developer’s build has no host and takes what follows the dashes', () => {
  jest.replaceProperty(settings as {APP_ENV: string}, 'APP_ENV', 'development');
  expect(getNativeDeepLinkPath('exp://10.0.0.1:8081/--/app/perks?persona=201')).toBe('/app/perks');
  expect(getNativeDeepLinkPath('https://app.tovra.example/app')).toBeNull();
  expect(isOwnAddress('https://anything.example')).toBe(true);
});

test('a test build has the host of the test site', () => {
  jest.replaceProperty(settings as {APP_ENV: string}, 'APP_ENV', 'staging');
  jest.replaceProperty(runtimeFlags, 'STAGING', true);
  expect(getNativeDeepLinkPath('https://app.staging.tovra.example/login')).toBe('/login');
  expect(isOwnAddress('https://app.tovra.example/login')).toBe(false);
});

test('the query of an address ends where its fragment begins', () => {
  expect(getQuery('https://app.tovra.example/confirm?token=a&b=2#top')).toBe('token=a&b=2');
  expect(getQuery('https://app.tovra.example/confirm')).toBe('');
});
