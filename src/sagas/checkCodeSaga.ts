import {call} from 'typed-redux-saga';
import {operationSchema} from '#/actions/operationSchema';
import type {TokenAnswer} from '#/api/authentication';
import {setAuthToken} from '#/services/authToken';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';

/** Has the back-end check a verification code, and keeps the new session that an accepted one brings. */
export function* checkCodeSaga<Values>(
  requestMethod: (values: Values) => Promise<TokenAnswer>,
  values: Values,
) {
  const {failureActionType, successActionType} = operationSchema.checkMFACode;
  /** Without a session in the answer, an accepted code would sign the member out. */
  const askForSession = async (request: Values) => {
    const reply = await requestMethod(request);
    if (!reply?.token) throw new Error('The code was answered without a session');
    return reply;
  };
  const answer: TokenAnswer = yield* call(doSimpleHttpCallSaga, {
    payload: {
      failureActionType,
      requestMethod: askForSession,
      shouldThrow: true,
      successActionType,
      values,
    },
  });
  yield* call(setAuthToken, answer.token);
  return answer;
}
