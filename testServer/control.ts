import {setTimeout as wait} from 'node:timers/promises';
import {Refusal} from './refusal';

/** Changes what some requests get. The newest rule that fits holds. */
export interface Rule {
  /** E-mail address of the only member it holds for, so that tests can run side by side. */
  email?: string;
  /** Any method when missing. */
  method?: string;
  /** As in `apiResources`; any path when missing. */
  path?: string;
  /** Without a status the request is only delayed, and then answered as usual. 0 cuts the connection. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** The request is carried out, and then the connection cut in place of an answer. */
  isAnswerLost?: boolean;
  /** How many requests it holds for; without it, until the rules are cleared. */
  times?: number;
}

/** A request as it came in. */
export interface ReceivedRequest {
  /** The member's address; empty when nobody has signed in. */
  email: string;
  method: string;
  /** Without the slash at its start and without the query. */
  path: string;
  /** The query as it was written, without "?". */
  query: string;
  headers: Record<string, string | string[] | undefined>;
  /** Parsed JSON; the plain text of anything else; undefined for none. */
  body: unknown;
}

export function createControl() {
  const rules: Rule[] = [];
  const requests: ReceivedRequest[] = [];

  return {
    /** Everything received since the start or the last `clear`. */
    requests,
    addRule: (rule: Rule) => void rules.unshift({...rule}),
    clear() {
      rules.length = 0;
      requests.length = 0;
    },

    /** Waits or refuses as the rules want; gives what they want in place of the usual answer, if anything. */
    async applyRules(request: ReceivedRequest): Promise<Pick<Rule, 'body' | 'isAnswerLost'> | undefined> {
      const rule = rules.find(
        ({times = 1, ...wanted}) =>
          times > 0 &&
          (['email', 'method', 'path'] as const).every(key => (wanted[key] ?? request[key]) === request[key]),
      );
      if (!rule) return undefined;
      if (rule.times) rule.times -= 1;
      if (rule.delayMs) await wait(rule.delayMs);
      if (rule.isAnswerLost) return {isAnswerLost: true};
      if (rule.status === undefined) return undefined;
      if (rule.status < 200 || rule.status > 299) throw new Refusal(rule.status, rule.body);
      return {body: rule.body};
    },
  };
}

export type Control = ReturnType<typeof createControl>;
