import {MINIMUM_PASSWORD_LENGTH} from '#/constants/signIn';
import {copy} from '#/copy/copy';

export interface NewPasswordValues {
  newPassword: string;
  newPasswordConfirmation: string;
}

/** What is wrong with a new password and its repetition, for each the first thing only. */
export function validateNewPassword({newPassword, newPasswordConfirmation}: NewPasswordValues) {
  const passwordError = errorOf(newPassword);
  const confirmationError =
    errorOf(newPasswordConfirmation) ??
    (newPasswordConfirmation === newPassword ? undefined : copy.validation.passwordMatch);
  return {
    ...(passwordError && {newPassword: passwordError}),
    ...(confirmationError && {newPasswordConfirmation: confirmationError}),
  };
}

function errorOf(password: string): string | undefined {
  if (!password) return copy.required;
  if (password.length < MINIMUM_PASSWORD_LENGTH) return copy.validation.minLength(MINIMUM_PASSWORD_LENGTH);
  return /[0-9]/.test(password) ? undefined : copy.validation.oneDigit;
}
