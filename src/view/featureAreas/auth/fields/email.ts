import {commonTexts} from '#/copy/common';

/** Keyboards and clipboards like to add a space, which no address begins or ends with. */
export const parseEmail = <Value>(entered: Value) => (typeof entered === 'string' ? entered.trim() : entered);

/** What is wrong with an address; undefined when it will do. */
export function emailErrorOf(email: string): string | undefined {
  if (!email) return commonTexts.required;
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) ? undefined : commonTexts.invalidEmail;
}
