import {Platform} from 'react-native';
import {runSaga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {addPushToken} from '#/api/member';
import {initialState} from '#/reducers/root';
import {createStoreFn} from '#/reducers/store';
import {noteOpenSheet} from '#/services/openSheets';
import {pushNotifications} from '#/services/pushNotifications';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {requestPushPermissions} from './pushPermissionSagas';

jest.mock('#/api/member');
jest.mock('#/services/pushNotifications', () => ({
  pushNotifications: {
    getToken: jest.fn(async () => 'token'),
    isAvailable: true,
    isPermissionGranted: jest.fn(),
    requestPermission: jest.fn(),
  },
}));

const key = storageKeys.HAS_SEEN_PUSH_PERMISSIONS_MODAL_STORAGE_KEY;
const permission = (isGranted: boolean) => {
  jest.mocked(pushNotifications.isPermissionGranted).mockResolvedValue(isGranted);
  jest.mocked(pushNotifications.requestPermission).mockResolvedValue(isGranted);
};

async function afterSignIn({isOnboarded}: {isOnboarded: boolean}) {
  const {boundaryOperations} = initialState.meta;
  const getUser = {...boundaryOperations.getUser, status: 'SUCCESS'} as const;
  const state = {
    ...initialState,
    meta: {...initialState.meta, boundaryOperations: {...boundaryOperations, getUser}},
    router: {...initialState.router, location: '/app'},
    user: {...initialState.user, isOnboarded},
  };
  const dispatched: AppAction[] = [];
  const dispatch = (action: AppAction) => dispatched.push(action);
  await runSaga({dispatch, getState: () => state}, requestPushPermissions).toPromise();
  return dispatched.map(({payload}) => payload.modalName);
}

beforeEach(async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
  await AsyncStorage.clear();
});

test('an onboarded member is offered push notices until the offer was seen', async () => {
  permission(false);
  expect(await afterSignIn({isOnboarded: false})).toEqual([]);
  expect(await afterSignIn({isOnboarded: true})).toEqual(['requestPushPermisions']);
  expect(await afterSignIn({isOnboarded: true})).toEqual(['requestPushPermisions']);
  await AsyncStorage.set(key, 'VIEWED');
  expect(await afterSignIn({isOnboarded: true})).toEqual([]);
});

test('the offer does not cover a sheet, where a member may be typing', async () => {
  permission(false);
  const closeSheet = noteOpenSheet();
  const offer = afterSignIn({isOnboarded: true});
  const isOffered = jest.fn();
  offer.then(isOffered);
  await new Promise(resolve => setTimeout(resolve, 1000));
  expect(isOffered).not.toHaveBeenCalled();
  closeSheet();
  expect(await offer).toEqual(['requestPushPermisions']);
});

test.each<[string, number, boolean]>([
  ['that allows notices', 35, true],
  // iOS has always asked, at any version.
  ...(Platform.OS === 'android'
    ? [['whose system asks nobody', 32, false] satisfies [string, number, boolean]]
    : []),
])('a device %s is registered without a question', async (_, version, isGranted) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  permission(isGranted);
  expect(await afterSignIn({isOnboarded: true})).toEqual([]);
  expect(addPushToken).toHaveBeenCalledWith({expoPushToken: 'token'});
  expect(await AsyncStorage.get(key)).toBeNull();
});

test.each([
  ['USER_OPTED_IN_TO_PUSH', true, 'OPTED_IN', 1],
  ['USER_OPTED_IN_TO_PUSH', false, null, 0],
  ['USER_OPTED_OUT_OF_PUSH', true, 'OPTED_OUT', 0],
] as const)('%s with permission %s is kept as %s', async (type, isGranted, kept, registrations) => {
  permission(isGranted);
  createStoreFn().dispatch({type});
  await new Promise(setImmediate);
  expect(await AsyncStorage.get(key)).toBe(kept);
  expect(addPushToken).toHaveBeenCalledTimes(registrations);
});
