import {call, put, select} from 'typed-redux-saga';
import {createActionFromSchema} from '#/actions/operationSchema';
import {checkMFACode} from '#/api/verification';
import {operationsWithoutCode} from '#/reducers/root/meta/boundaryOperations';
import type {RootState} from '#/reducers/root/types';
import {phoneSelector} from '#/selectors/user';
import {checkCodeSaga} from './checkCodeSaga';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {mapHttpStatusToErrors} from './mapHttpStatusToErrors';

type CodeForm = FormTaskArgument<{verificationCode: string}>;

/** Proves that the phone number is the signed-in member's. The new session says so to the back-end. */
export function* verifyContactInfoSaga({payload: {values}}: CodeForm) {
  const phone = yield* select(phoneSelector);
  const refusedReads = operationsWithoutCode(yield* select(({meta}: RootState) => meta.boundaryOperations));
  try {
    const answer = yield* call(checkCodeSaga, checkMFACode, {
      code: values.verificationCode,
      phone: phone ?? '',
    });
    for (const name of refusedReads) yield* put(createActionFromSchema(name));
    return answer;
  } catch (error) {
    throw new FormRefusal(mapHttpStatusToErrors(error));
  }
}
