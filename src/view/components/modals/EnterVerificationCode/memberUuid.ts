import {getAuthTokenIfValid, getUuidFromAuthToken} from '#/services/authToken';
import {logError} from '#/services/logger';

/** The identifier of the member whose sign-in waits for a code; the empty text when there is none. */
export async function readMemberUuid(): Promise<string> {
  try {
    return getUuidFromAuthToken(await getAuthTokenIfValid()) ?? '';
  } catch (error) {
    logError(error, 'Reading the session of the member to verify');
    return '';
  }
}
