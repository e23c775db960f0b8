import type {Member} from '../members';

export interface Call {
  member: Member;
  /** The parts of the path that the route writes as ":name". */
  path: Record<string, string>;
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each call has a body of its own
  body: any;
}

/** By method and path, as in "DELETE api/scheduled-payments/:id". A function's result is the answer. */
export type Routes = Record<string, (call: Call) => unknown>;

/** Answers a member's record as it stands. */
export const record =
  (name: string) =>
  ({member}: Call) =>
    member.records[name];

/** Answers the next of a record's list; the first comes after the last. */
export const nextOf =
  (name: string) =>
  ({member}: Call) => {
    const answers = member.records[name] as unknown[];
    const answer = answers.shift();
    answers.push(answer);
    return answer;
  };

export const success = () => ({success: true});
