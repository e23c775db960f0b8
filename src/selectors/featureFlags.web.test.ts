import type {RootState} from '#/reducers/root/types';
import {getFeatureFlagValue} from './featureFlags';

const stateOf = (impersonatorName: string | null) =>
  ({featureFlags: {zent: true}, meta: {auth: {impersonatorName}}}) as unknown as RootState;
const valueFor = (impersonatorName: string | null) => getFeatureFlagValue('zent')(stateOf(impersonatorName));

afterEach(() => {
  window.localStorage.clear();
  window.history.replaceState(null, '', '/');
});

test('staff signed in as a member can force a flag, members cannot', () => {
  expect(valueFor('agent')).toBe(true);

  window.history.replaceState(null, '', '/?force_zent');
  expect(valueFor('agent')).toBe('');

  window.localStorage.setItem('force_zent', 'false');
  expect(valueFor('agent')).toBe('false');
  expect(valueFor(null)).toBe(true);
});
