import {validateNewPassword} from './validateNewPassword';

test.each([
  ['', '', {newPassword: 'Required', newPasswordConfirmation: 'Required'}],
  ['ab1', 'ab1', {newPassword: 'Must be at least 8 characters.'}],
  ['abcdefgh', 'abcdefgh', {newPassword: 'Must contain one number'}],
  ['abcdefg1', 'abcdefg2', {newPasswordConfirmation: 'Passwords must match'}],
  ['abcdefg1', 'abcdefg1', {}],
])('%j, repeated as %j', (newPassword, newPasswordConfirmation, errors) => {
  expect(validateNewPassword({newPassword, newPasswordConfirmation})).toMatchObject(errors);
  expect(Object.keys(validateNewPassword({newPassword, newPasswordConfirmation}))[0]).toBe(
    Object.keys(errors)[0],
  );
});
