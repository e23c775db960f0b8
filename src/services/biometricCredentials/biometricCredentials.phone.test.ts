import * as device from 'expo-local-authentication';
import * as secureStore from 'expo-secure-store';
import {Platform} from 'react-native';
import {AsyncStorage, storageKeys} from '../storage';
import {biometricsService as service} from '.';

jest.mock('expo-local-authentication');
jest.mock('expo-secure-store');

const passwords = new Map<string, string>();
const passCheck = () => jest.mocked(device.authenticateAsync).mockResolvedValue({success: true});

beforeEach(async () => {
  await AsyncStorage.clear();
  passwords.clear();
  jest.mocked(secureStore.getItemAsync).mockImplementation(async key => passwords.get(key) ?? null);
  jest
    .mocked(secureStore.setItemAsync)
    .mockImplementation(async (key, value) => void passwords.set(key, value));
  jest.mocked(secureStore.deleteItemAsync).mockImplementation(async key => void passwords.delete(key));
});

test('the credentials of the last sign-in come back after the check', async () => {
  await service.storeCredentials('ada@tovra.example', 'first');
  await service.updateCredentials({password: 'second'});
  passCheck();
  expect(await service.authenticateUserWithBiometrics('Log in')).toEqual({
    email: 'ada@tovra.example',
    password: 'second',
  });
  expect(device.authenticateAsync).toHaveBeenCalledWith({
    biometricsSecurityLevel: 'strong',
    disableDeviceFallback: true,
    promptMessage: 'Log in',
  });
});

test('a refused check gives the system’s reason, a check without credentials is no success', async () => {
  jest.mocked(device.authenticateAsync).mockResolvedValue({error: 'lockout', success: false});
  expect(await service.authenticateUserWithBiometrics('Log in')).toEqual({error: 'lockout'});
  passCheck();
  expect(await service.authenticateUserWithBiometrics('Log in')).toEqual({error: 'unexpected-exception'});
});

test.each([
  ['strong', device.SecurityLevel.BIOMETRIC_STRONG, true],
  ['weak', device.SecurityLevel.BIOMETRIC_WEAK, Platform.OS === 'ios'],
])('a face that the device knows in a %s way counts: %s', async (_, level, isEnough) => {
  jest.mocked(device.hasHardwareAsync).mockResolvedValue(true);
  jest.mocked(device.isEnrolledAsync).mockResolvedValue(true);
  jest.mocked(device.getEnrolledLevelAsync).mockResolvedValue(level);
  expect(await service.isEnabled()).toBe(isEnough);
});

test('the choice for the finger ends when another member signs in', async () => {
  await service.storeCredentials('ada@tovra.example', 'secret');
  await service.enroll();
  await service.storeCredentials(' Ada@tovra.example', 'secret');
  expect(await service.isEnrolled()).toBe(true);

  await service.storeCredentials('bob@tovra.example', 'other');
  expect(await service.isEnrolled()).toBe(false);
});

test('a removal begun before a sign-in does not take the new credentials', async () => {
  await service.storeCredentials('ada@tovra.example', 'secret');
  await Promise.all([service.unenroll(), service.storeCredentials('bob@tovra.example', 'other')]);
  passCheck();
  expect(await service.authenticateUserWithBiometrics('Log in')).toMatchObject({email: 'bob@tovra.example'});
});

test('credentials are never kept by half', async () => {
  jest.mocked(secureStore.setItemAsync).mockRejectedValue(new Error('locked'));
  await expect(service.storeCredentials('ada@tovra.example', 'secret')).rejects.toThrow('locked');
  expect(await AsyncStorage.get(storageKeys.BIOMETRICS_EMAIL)).toBeNull();
});

test('a refusal outlasts the question for the enrolment, a lost password does not', async () => {
  await service.storeCredentials('ada@tovra.example', 'secret');
  await service.optOut();
  expect(await service.isEnrolled()).toBe(false);
  expect(await service.isOptedOut()).toBe(true);

  passwords.clear();
  expect(await service.isEnrolled()).toBe(false);
  expect(await service.isOptedOut()).toBe(false);
});
