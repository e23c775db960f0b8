import {wasRefused} from '#/services/http';

/**
 * The answer to a change. When its outcome stays unclear, as with an answer that was lost or never came, `find` reads
 * what the back-end holds: it gives the answer if the change was made, and nothing if it was not.
 */
export async function orFindOutcome<Answer>(
  change: Promise<Answer>,
  find: () => Promise<Answer | false | null | undefined>,
): Promise<Answer> {
  try {
    return await change;
  } catch (error) {
    const answer = !wasRefused(error) && (await find().catch(() => null));
    if (!answer) throw error;
    return answer;
  }
}
