import {Platform} from 'react-native';
import {DEFAULT_PERSONA, getPersonaKey, typedSearchParams} from '#/mocks/chosenPersona';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';

export interface LoginValues {
  email: string;
  password: string;
  shouldRememberEmail: boolean;
}

/** What the sign-in form starts with. Test builds fill in a sample member. */
export const initialValuesFor = (rememberedEmail: string | null): LoginValues =>
  personaValues() ?? {
    email: rememberedEmail ?? '',
    password: '',
    shouldRememberEmail: Boolean(rememberedEmail),
  };

function personaValues(): LoginValues | undefined {
  if (process.env.EXPO_PUBLIC_APP_ENV === 'production' || runtimeFlags.PROD) return undefined;
  if (!('persona' in typedSearchParams) || 'isAutomatedTest' in typedSearchParams) return undefined;

  const id = Platform.OS === 'web' ? getPersonaKey() : (runtimeFlags.PERSONA ?? DEFAULT_PERSONA);
  const email = `persona_${id}@${settings.PERSONA_EMAIL_DOMAIN}`;
  // The development back-end takes any password, but the form wants one.
  return {email, password: settings.PERSONA_PASSWORD || email, shouldRememberEmail: false};
}
