import type {HttpFailure} from './http';
import {outsideServices} from './outsideServices';
import {withoutQuery} from './urls';

/** An address ends at a space or a double quotation mark. It may hold an apostrophe, as names do. */
const WORDS = /[^\s"<>]+/g;

/** Queries carry codes, tokens and phone numbers, so no address is logged with its query. */
export const withoutQueries = (text: string): string =>
  text.replace(WORDS, word => (word.includes('/') ? withoutQuery(word) : word));

/** The problem as it may be shown and reported: an address without its query, a failed call without its body. */
export function asError(problem: unknown): Error {
  if (problem instanceof Error) {
    const message = withoutQueries(problem.message);
    if (message === problem.message) {
      return problem;
    }
    const error = new Error(message);
    error.name = problem.name;
    error.stack = problem.stack && withoutQueries(problem.stack);
    return error;
  }
  if (typeof problem === 'object' && problem !== null && ('status' in problem || 'url' in problem)) {
    const {status = 'none', url = ''} = problem as HttpFailure;
    return new Error(`Request failed with status ${status}: ${withoutQuery(url)}`);
  }
  return new Error(withoutQueries(String(problem)));
}

/** Tests that provoke failures would otherwise fill the console with them. */
export const isConsoleSilent = (): boolean => process.env.NODE_ENV === 'test';

/**
 * Reports an error, a text or a failed back-end call to the console and to error reporting; the context says
 * what was going on. It never throws.
 */
export function logError(problem: unknown, context?: string): void {
  try {
    const error = asError(problem);
    const extra = context === undefined ? undefined : {context: withoutQueries(context)};
    if (!isConsoleSilent()) {
      console.error(...(extra ? [extra.context, error] : [error]));
    }
    outsideServices.sentryInterface?.captureException(error, extra && {extra});
  } catch {
    // Nobody is left to be told.
  }
}

/** Reports something unexpected that did no harm. It never throws. */
export function logWarning(text: string): void {
  try {
    const warning = withoutQueries(text);
    if (!isConsoleSilent()) {
      console.warn(warning);
    }
    outsideServices.sentryInterface?.captureMessage(warning, 'warning');
  } catch {
    // Nobody is left to be told.
  }
}
