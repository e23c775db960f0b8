import {call, select} from 'typed-redux-saga';
import {operationSchema} from '#/actions/operationSchema';
import {type UpdateUserAnswer, updateUser} from '#/api/member';
import {CardStatusCode} from '#/constants/card';
import {genericFormErrorText, mustContactUsToChangeAccountText} from '#/copy/messages';
import {cardStatusSelector} from '#/selectors/card';
import {setAuthToken} from '#/services/authToken';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logError} from '#/services/logger';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';

/** Changes the member's e-mail address or postal address. */
export function* updateUserSaga({payload: {values}}: Pick<FormTaskArgument<{email?: string}>, 'payload'>) {
  const {failureActionType, successActionType} = operationSchema.updateUser;
  let answer: UpdateUserAnswer | null | undefined;
  try {
    answer = yield* call(doSimpleHttpCallSaga, {
      payload: {
        failureActionType,
        requestMethod: acceptedUpdateOfUser,
        shouldThrow: true,
        successActionType,
        values: {values},
      },
    });
  } catch (error) {
    logError(error, 'Update user failed');
    const cardStatus = yield* select(cardStatusSelector);
    throw new FormRefusal({formError: refusalText(error as Refusal, cardStatus)});
  }
  if (answer?.token) yield* call(setAuthToken, answer.token);
}

/** The back-end also refuses a change in an answer that is otherwise a success. */
async function acceptedUpdateOfUser(request: {values: object}) {
  const answer = await updateUser(request);
  if (isRefusal(answer)) throw answer;
  return answer;
}

const isRefusal = (answer: unknown) =>
  answer === false || (answer as UpdateUserAnswer | null | undefined)?.ok === false;

type Refusal = (Partial<HttpFailure> & {message?: string}) | null | undefined | false;

function refusalText(refusal: Refusal, cardStatus: CardStatusCode | null): string {
  if (cardStatus === CardStatusCode.CLOSED || cardStatus === CardStatusCode.INACTIVE) {
    return mustContactUsToChangeAccountText;
  }
  const message =
    refusal && refusal.status === HTTPStatusCode.BAD_REQUEST && (refusal.message || refusal.body?.message);
  return message || genericFormErrorText;
}
