import {signInTexts} from '#/copy/signIn';
import type {RootState} from '#/reducers/root/types';
import {
  hasLoggedOutSelector,
  hasMoreLoginAttemptsSelector,
  loggedOutFromEmailUpdateSelector,
  loggedOutFromExpiredTokenSelector,
  loggedOutFromIdleSelector,
} from '#/selectors/meta';
import {NotificationStyle} from '#/view/components/notices/Notification';

const {loginScreenMessages} = signInTexts;

/** Why the member sees this page, when that needs saying. */
export function loginScreenNotificationTextSelector(state: RootState): string | undefined {
  if (!hasMoreLoginAttemptsSelector(state)) return loginScreenMessages.tooManyAttempts;
  if (!hasLoggedOutSelector(state)) return undefined;
  if (loggedOutFromIdleSelector(state)) return loginScreenMessages.fromInactive;
  if (loggedOutFromExpiredTokenSelector(state)) return loginScreenMessages.fromExpiration;
  if (loggedOutFromEmailUpdateSelector(state)) return loginScreenMessages.fromEmailUpdate;
  return loginScreenMessages.success;
}

export function loginScreenNotificationStyleSelector(state: RootState): NotificationStyle | undefined {
  const text = loginScreenNotificationTextSelector(state);
  if (!text) return undefined;
  return text === loginScreenMessages.tooManyAttempts ? NotificationStyle.pink : NotificationStyle.gray;
}
