import {Platform} from 'react-native';
import {createSelector} from 'reselect';
import {copy} from '#/copy/copy';
import {DEFAULT_PERSONA, getPersonaKey, typedSearchParams} from '#/mocks/mockSwitch';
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
    personaValues() ?? {
      email: rememberedEmail ?? '',
      password: '',
      shouldRememberEmail: Boolean(rememberedEmail),
    },
);

function personaValues(): LoginValues | undefined {
  if (process.env.EXPO_PUBLIC_APP_ENV === 'production' || runtimeFlags.PROD) return undefined;
  if (!('persona' in typedSearchParams) || 'isAutomatedTest' in typedSearchParams) return undefined;

  const id = Platform.OS === 'web' ? getPersonaKey() : (runtimeFlags.PERSONA ?? DEFAULT_PERSONA);
  const email = `persona_${id}@${settings.PERSONA_EMAIL_DOMAIN}`;
  // The development back-end takes any password, but the form wants one.
  return {email, password: settings.PERSONA_PASSWORD || email, shouldRememberEmail: false};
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
