import {shouldMock} from '#/mocks/mockSwitch';
import httpRequest from './httpStatusChannel';

/**
 * One call of the back-end. While a sample member is chosen in a development build, `answerInDevelopment`
 * answers and nothing is sent. A failure reaches the caller as it is: what it means is for the caller to say.
 */
export async function callBackEnd<Answer>(
  request: Parameters<typeof httpRequest>[0],
  answerInDevelopment: () => Answer | Promise<Answer>,
): Promise<Answer> {
  if (await shouldMock()) return answerInDevelopment();
  return httpRequest<Answer>(request);
}

/** For calls whose answer nobody reads. */
export const noAnswer = () => undefined;
