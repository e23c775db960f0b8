import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {AppState, type AppStateStatus, Platform} from 'react-native';
import {isInOwnWindow} from '../ownWindow';
import {browserTab} from '.';

jest.mock('expo-web-browser');

const isAndroid = Platform.OS === 'android';
let changeTo: (status: AppStateStatus) => void;

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeTo = listener as typeof changeTo;
    return {remove: () => {}} as never;
  });
  jest
    .mocked(getCustomTabsSupportingBrowsersAsync)
    .mockResolvedValue({browserPackages: ['a.browser'], servicePackages: []});
  jest.mocked(openBrowserAsync).mockResolvedValue({type: 'opened'} as never);
});
afterEach(() => changeTo?.('active'));

test.each([
  ['https://app.tovra.example/app/verify-id?urlToken=t', isAndroid ? 'a.browser' : undefined],
  ['https://partner.example/', undefined],
])('%s opens in the browser %s', async (address, browserPackage) => {
  await browserTab.open(address);
  expect(openBrowserAsync).toHaveBeenCalledWith(address, expect.objectContaining({browserPackage}));
});

test('the page counts as a window of ours until the member is back', async () => {
  await browserTab.open('https://partner.example/');
  expect(isInOwnWindow()).toBe(isAndroid);
  if (isAndroid) changeTo('active');
  expect(isInOwnWindow()).toBe(false);

  jest.mocked(openBrowserAsync).mockRejectedValue(new Error('no browser'));
  await expect(browserTab.open('https://partner.example/')).rejects.toThrow('no browser');
  expect(isInOwnWindow()).toBe(false);
});
