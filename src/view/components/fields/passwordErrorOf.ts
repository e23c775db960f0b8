import {MINIMUM_PASSWORD_LENGTH} from '#/constants/signIn';
import {copy} from '#/copy/copy';

/** What is wrong with a new password; undefined when it will do. */
export function passwordErrorOf(password: string): string | undefined {
  const {minLength, oneDigit} = copy.validation;
  if (!password) return copy.required;
  if (password.length < MINIMUM_PASSWORD_LENGTH) return minLength(MINIMUM_PASSWORD_LENGTH);
  return /[0-9]/.test(password) ? undefined : oneDigit;
}
