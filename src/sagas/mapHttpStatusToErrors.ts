import {analyticsEvents} from '#/constants/analyticsEvents';
import type {FormRejection} from '#/constants/formNames';
import {VERIFY_CONTACT_REJECTION_REASON} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {logError} from '#/services/logger';

const {EXPIRED_CODE, INCORRECT_CODE, UNEXPECTED} = VERIFY_CONTACT_REJECTION_REASON;

/** What the form of a refused verification code shows. Only the member can do something about the first two. */
export function mapHttpStatusToErrors(problem: unknown): FormRejection {
  const status = (problem as HttpFailure | undefined)?.status;
  if (status === HTTPStatusCode.BAD_REQUEST)
    return userError(INCORRECT_CODE, copy.verifyContact.incorrectCode);
  if (status === HTTPStatusCode.GONE) return userError(EXPIRED_CODE, copy.verifyContact.expiredCode);
  logError(problem, 'Unexpected error checking MFA code');
  return {data: {reason: UNEXPECTED}, formError: copy.verifyContact.errorMessage};
}

function userError(reason: VERIFY_CONTACT_REJECTION_REASON, formError: string): FormRejection {
  analyticsEvents.ON_USER_ERROR.record({error: formError});
  return {data: {reason}, formError};
}
