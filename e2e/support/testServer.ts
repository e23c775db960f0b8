import type {ReceivedRequest, Rule} from '../../testServer/control';
import {patternOf} from '../../testServer/patternOf';

/** What can go wrong with a call. */
const troubles = {
  /** The back-end fails and says so. */
  failure: {status: 500, body: {message: 'Internal error'}},
  /** The request never arrives. */
  unreachable: {status: 0},
  /** The back-end does what it is asked, but its answer never arrives. */
  lostAnswer: {isAnswerLost: true},
  /** Nothing comes back for as long as the test runs. */
  silence: {delayMs: 600_000},
  /** Success, by a page that some proxy has put in the place of the answer. */
  nonsense: {status: 200, body: '<html><body>Please wait</body></html>'},
} satisfies Record<string, Rule>;

type Answer = Pick<Rule, 'body' | 'changes' | 'delayMs' | 'isAnswerLost' | 'isHeld' | 'status'>;

/**
 * Has a member's next such call go wrong, or answers it as the test says: with a status and a body, with changes to
 * the usual answer, late, or once the test calls `release`.
 *
 *     await answerNext(email, 'POST api/scheduled-payments', 'lostAnswer');
 *     await answerNext(email, 'DELETE api/bank-account/:id', {status: 409, body: {message: 'In use'}});
 */
export async function answerNext(
  email: string,
  call: string,
  answer: Answer | keyof typeof troubles,
  times = 1,
): Promise<void> {
  const [method, path] = call.split(' ');
  const outcome = typeof answer === 'string' ? troubles[answer] : answer;
  await control({method: 'POST', body: JSON.stringify({email, method, path, times, ...outcome})});
}

/** Lets a member's held calls have their answers. */
export const release = (email: string) => control({method: 'PUT', body: JSON.stringify({email})});

/** What a member's calls of one kind carried, in their order. Shows that something was sent once. */
export async function bodiesOf(email: string, call: string): Promise<unknown[]> {
  const requests: ReceivedRequest[] = await (await control()).json();
  return requests
    .filter(request => request.email === email && patternOf(call).test(`${request.method} ${request.path}`))
    .map(({body}) => body);
}

const control = (options?: {method: string; body: string}) =>
  fetch(`${process.env.TEST_SERVER}test-control`, {
    headers: {'Content-Type': 'application/json'},
    ...options,
  });
