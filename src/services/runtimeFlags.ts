import type {CARD_PROGRAM} from '#/constants/card';
import type {PersonaCategory} from '#/mocks/chosenPersona';
import {settings} from './settings';

interface RuntimeFlags {
  /** Whether this is the live application. The phones' start-up also looks at the release channel. */
  PROD: boolean;
  LOCAL: boolean;
  STAGING: boolean;
  /** Base address of the back-end, read at every call. */
  API: string;
  /** The sample member whose data stands in for the back-end's; none in production. */
  PERSONA: string | number | null;
  PERSONA_CATEGORY: PersonaCategory | null;
  CARD_PROGRAM: CARD_PROGRAM | null;
  SCENARIO: string | null;
  withLatency: boolean;
}

/** Switches set at start-up and by the developer menu. Read them at the time of use, never into a constant. */
export const runtimeFlags: RuntimeFlags = {
  PROD: settings.APP_ENV === 'production',
  LOCAL: false,
  STAGING: false,
  API: settings.APP_ENV === 'development' ? settings.TOVRA_API_DEV : settings.TOVRA_API_PROD,
  PERSONA: null,
  PERSONA_CATEGORY: null,
  CARD_PROGRAM: null,
  SCENARIO: null,
  withLatency: false,
};
