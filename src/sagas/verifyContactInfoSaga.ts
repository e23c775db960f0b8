import {call, select} from 'typed-redux-saga';
import {checkMFACode} from '#/api/verification';
import {phoneSelector} from '#/selectors/user';
import {checkCodeSaga} from './checkCodeSaga';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {mapHttpStatusToErrors} from './mapHttpStatusToErrors';

type CodeForm = FormTaskArgument<{verificationCode: string}>;

/** Proves that the phone number is the signed-in member's. The new session says so to the back-end. */
export function* verifyContactInfoSaga({payload: {values}}: CodeForm) {
  const phone = yield* select(phoneSelector);
  try {
    return yield* call(checkCodeSaga, checkMFACode, {code: values.verificationCode, phone: phone ?? ''});
  } catch (error) {
    throw new FormRefusal(mapHttpStatusToErrors(error));
  }
}
