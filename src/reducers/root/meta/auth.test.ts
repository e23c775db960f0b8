import type {AppAction} from '#/actions/types';
import {partially} from '#/testing/partially';
import {authReducer, initialAuthState} from './auth';

const reduce = partially(authReducer);

const after = (...actions: AppAction[]) => actions.reduce(reduce, initialAuthState);

test('a new sign-in forgets the last one but for the biometric set-up', () => {
  const state = after(
    {type: 'SET_BIOMETRICS_ENABLED', payload: true},
    {type: 'LOGIN_SUCCEEDED', payload: {email: 'a@b.c', impersonatorName: 'Ada', shouldRememberEmail: true}},
    {type: 'LOGIN_FAILED', errorMessage: 'No', hasMoreAttempts: false},
    {type: 'LOGIN_SUCCEEDED', payload: {email: 'a@b.c', shouldRememberEmail: false}},
  );
  expect(state).toEqual({
    ...initialAuthState,
    biometrics: {...initialAuthState.biometrics, enabled: true},
  });
});

test('only the word of the back-end locks the sign-in, and a change of page unlocks it', () => {
  const failed = (hasMoreAttempts?: boolean): AppAction => ({type: 'LOGIN_FAILED', hasMoreAttempts});
  expect(after(failed()).hasMoreLoginAttempts).toBe(true);
  expect(after(failed(false)).hasMoreLoginAttempts).toBe(false);
  expect(after(failed(false), {type: 'SET_ROUTE'}).hasMoreLoginAttempts).toBe(true);
});

test('who declines the biometric sign-in is no longer enrolled, and the other way round', () => {
  const declined = after({type: 'ENROLL_IN_BIOMETRICS'}, {type: 'OPT_OUT_OF_BIOMETRICS'});
  expect(declined.biometrics).toMatchObject({enrolled: false, optedOut: true});
  expect(reduce(declined, {type: 'ENROLL_IN_BIOMETRICS'}).biometrics).toMatchObject({
    enrolled: true,
    optedOut: false,
  });
});

test.each([
  ['false', false],
  ['true', true],
  [undefined, false],
])('the query value %j for hiding the verification counts as %s', (suppressVerificationModal, expected) => {
  const state = after({type: 'INITIALIZE', payload: {suppressVerificationModal}});
  expect(state.suppressVerificationModal).toBe(expected);
});
