import {VERIFICATION_CODE_LENGTH} from '#/constants/signIn';

/** The digits with a hyphen after the third, as they stand in the message that brings them. */
export const formatVerificationCode = (code: unknown) => String(code ?? '').replace(/^(.{3})(?=.)/, '$1-');

/** Keeps the digits of what was typed or pasted. One too many changes nothing. */
export function parseVerificationCode(entered: unknown, previous: unknown): string {
  const digits = digitsOf(entered);
  return digits.length > VERIFICATION_CODE_LENGTH ? digitsOf(previous) : digits;
}

const digitsOf = (text: unknown) => String(text ?? '').replace(/\D/g, '');
