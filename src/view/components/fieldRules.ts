import {MINIMUM_PASSWORD_LENGTH} from '#/constants/signIn';
import {commonTexts} from '#/copy/common';
import {validationTexts} from '#/copy/validation';

/** What is wrong with an e-mail address; undefined when it will do. */
export function emailErrorOf(email: string): string | undefined {
  if (!email) return commonTexts.required;
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) ? undefined : commonTexts.invalidEmail;
}

/** What is wrong with a new password; undefined when it will do. */
export function passwordErrorOf(password: string): string | undefined {
  const {minLength, oneDigit} = validationTexts.validation;
  if (!password) return commonTexts.required;
  if (password.length < MINIMUM_PASSWORD_LENGTH) return minLength(MINIMUM_PASSWORD_LENGTH);
  return /[0-9]/.test(password) ? undefined : oneDigit;
}

/** The errors that there are, by field, in the order of the fields. */
export const errorsByField = <Name extends string>(errors: Record<Name, string | undefined>) =>
  Object.fromEntries(Object.entries(errors).filter(([, error]) => error)) as Partial<Record<Name, string>>;
