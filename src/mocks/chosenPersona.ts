import {Platform} from 'react-native';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';

export const categoryPersonaDefaults = {
  NEW_USER: '101',
  ACTIVE_USER: '201',
  DELINQUENT_OR_NEEDS_REMEDIATION: '301',
} as const;
export type PersonaCategory = keyof typeof categoryPersonaDefaults;

export const DEFAULT_PERSONA_CATEGORY: PersonaCategory = 'ACTIVE_USER';
export const DEFAULT_PERSONA = categoryPersonaDefaults[DEFAULT_PERSONA_CATEGORY];

type DevelopmentParameter =
  'cardProgram' | 'catalogue' | 'giactErrorCode' | 'isAutomatedTest' | 'persona' | 'scenario' | 'withLatency';
type DevelopmentParameters = Partial<Record<DevelopmentParameter, string | number | object>>;

/** The parameters of a page address; whole numbers arrive as numbers, a parameter without a value as "". */
export const readDevelopmentParameters = (search: string): DevelopmentParameters =>
  Object.fromEntries(
    Array.from(new URLSearchParams(search), ([name, value]) => [
      name,
      /^-?\d+$/.test(value) ? Number(value) : value,
    ]),
  );

/** A developer's own server shows a sample member, unless the page address says otherwise: `?persona=` is nobody. */
const defaultParameters = settings.APP_ENV === 'development' ? {persona: Number(DEFAULT_PERSONA)} : {};

/**
 * The development parameters of the page address, as they were at start-up. Phones have no page address:
 * there `persona` is present, which prefills the sign-in form, but names nobody.
 */
export const typedSearchParams: DevelopmentParameters =
  Platform.OS === 'web'
    ? {...defaultParameters, ...readDevelopmentParameters(globalThis.location?.search ?? '')}
    : {persona: {}};

/** Id of the current persona: the developer menu's choice, else the page address's. */
export const getPersonaKey = () => runtimeFlags.PERSONA ?? String(typedSearchParams.persona);
