import {setTimeout as wait} from 'node:timers/promises';
import {toMerged} from 'es-toolkit/object';
import {patternOf} from './patternOf';
import {Refusal} from './refusal';

/** Changes what some requests get. The newest rule that fits holds. */
export interface Rule {
  /** E-mail address of the only member it holds for, so that tests can run side by side. */
  email?: string;
  /** Any method when missing. */
  method?: string;
  /** As in `apiResources`, with ":name" for a part that may be anything; any path when missing. */
  path?: string;
  /** Without a status the request is only delayed, and then answered as usual. 0 cuts the connection. */
  status?: number;
  /** A text is sent as it stands, as the pages of a proxy are. */
  body?: unknown;
  /** Laid over the usual answer, deep into it. */
  changes?: object;
  /** The back-end does what it is asked, but the connection is cut before its answer. */
  isAnswerLost?: boolean;
  delayMs?: number;
  /** The request gets no answer before `release`. */
  isHeld?: boolean;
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

const LOOK_EVERY_MS = 20;

export function createControl() {
  const rules: Rule[] = [];
  const requests: ReceivedRequest[] = [];

  return {
    /** Everything received since the start or the last `clear`. */
    requests,
    addRule: (rule: Rule) => void rules.unshift({...rule}),
    /** Lets the requests have their answers that rules for this member hold, or else those for everybody. */
    release(member?: string) {
      for (const rule of rules) if (rule.email === member) rule.isHeld = false;
    },
    clear() {
      rules.length = 0;
      requests.length = 0;
    },

    /** Notes a request and answers it as the rules want, else as usual. */
    async answer(request: ReceivedRequest, asUsual: () => Promise<unknown>): Promise<unknown> {
      requests.push(request);
      const rule = rules.find(
        ({email = request.email, method = request.method, path, times = 1}) =>
          times > 0 &&
          email === request.email &&
          method === request.method &&
          (path === undefined || patternOf(path).test(request.path)),
      );
      if (!rule) return asUsual();
      if (rule.times) rule.times -= 1;
      while (rule.isHeld) await wait(LOOK_EVERY_MS, undefined, {ref: false});
      if (rule.delayMs) await wait(rule.delayMs, undefined, {ref: false});
      if (rule.isAnswerLost) {
        await asUsual();
        throw new Refusal(0);
      }
      if (rule.changes) return toMerged((await asUsual()) as object, rule.changes);
      if (rule.status === undefined) return asUsual();
      if (rule.status < 200 || rule.status > 299) throw new Refusal(rule.status, rule.body);
      return rule.body;
    },
  };
}
