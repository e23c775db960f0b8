import {Platform} from 'react-native';
import {createSelector} from 'reselect';
import {copy} from '#/copy/copy';
import {DEFAULT_PERSONA, typedSearchParams} from '#/mocks/mockSwitch';
import type {RootState} from '#/reducers/root/types';
import {
  hasLoggedOutSelector,
  hasMoreLoginAttemptsSelector,
  loggedOutFromEmailUpdateSelector,
  loggedOutFromExpiredTokenSelector,
  loggedOutFromIdleSelector,
  rememberedEmailSelector,
} from '#/selectors/meta';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';
import {NotificationStyle} from '#/view/components/atoms/Notification';

export interface LoginValues {
  email: string;
  password: string;
  shouldRememberEmail: boolean;
}

const {loginScreenMessages} = copy;

/** What the sign-in form starts with. Test builds fill in a sample member. */
export const loginInitialValuesSelector = createSelector(
  [rememberedEmailSelector],
  (rememberedEmail): LoginValues =>
    shouldFillInPersona()
      ? {email: personaEmail(), password: settings.PERSONA_PASSWORD, shouldRememberEmail: false}
      : {email: rememberedEmail ?? '', password: '', shouldRememberEmail: Boolean(rememberedEmail)},
);

const shouldFillInPersona = () =>
  process.env.EXPO_PUBLIC_APP_ENV !== 'production' &&
  !runtimeFlags.PROD &&
  'persona' in typedSearchParams &&
  !('isAutomatedTest' in typedSearchParams);

function personaEmail() {
  const id = Platform.OS === 'web' ? typedSearchParams.persona : (runtimeFlags.PERSONA ?? DEFAULT_PERSONA);
  return `persona_${id}@${settings.PERSONA_EMAIL_DOMAIN}`;
}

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
