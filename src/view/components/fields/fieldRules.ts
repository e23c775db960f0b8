import {commonTexts} from '#/copy/common';

/** What is wrong with an e-mail address; undefined when it will do. */
export function emailErrorOf(email: string): string | undefined {
  if (!email) return commonTexts.required;
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) ? undefined : commonTexts.invalidEmail;
}

/** The errors that there are, by field, in the order of the fields. */
export const errorsByField = <Name extends string>(errors: Record<Name, string | undefined>) =>
  Object.fromEntries(Object.entries(errors).filter(([, error]) => error)) as Partial<Record<Name, string>>;
