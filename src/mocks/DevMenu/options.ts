/*
 * Builds the label and value pairs behind the developer menu's choices, with strings for values
 * throughout. Its isDevAPISelected is what applyChoice asks before a sample member may take
 * effect.
 */
import {CARD_PROGRAM} from '#/constants/card';
import type {PersonaCategory} from '#/mocks/chosenPersona';
import {settings} from '#/services/settings';

/**
 * Options keep the order of the keys, and a number such as 2 becomes '2'.
 */
const optionsOf = (values: Readonly<Record<string, string | number>>) =>
  Object.entries(values).map(([label, value]) => ({label, value: String(value)}));

export const apiOptions = optionsOf({
  Production: settings.TOVRA_API_PROD,
  Staging: settings.TOVRA_API_STAGING,
  Development: settings.TOVRA_API_DEV,
});

/** Sample members stand in for the development back-end only. */
export const isDevAPISelected = (api: string) => api === settings.TOVRA_API_DEV;

export const cardProgramOptions = optionsOf({
  'Tovra 1 Ardo': CARD_PROGRAM.TOVRA_1_ARDO,
  'Tovra 1': CARD_PROGRAM.TOVRA_1,
  'Tovra 2': CARD_PROGRAM.TOVRA_2,
  ZWOT: CARD_PROGRAM.ZWOT,
});

/**
 * The satisfies check stops a misspelt category, which optionsOf would accept as just another
 * string.
 */
export const personaCategoryOptions = optionsOf({
  'New User': 'NEW_USER',
  'Active User': 'ACTIVE_USER',
  Issue: 'DELINQUENT_OR_NEEDS_REMEDIATION',
} satisfies Record<string, PersonaCategory>);

/** Without a sample member the back-end itself answers. */
export const personaOptionsOf = (ids: readonly string[]) => [
  ...ids.map(id => ({label: id, value: id})),
  {label: 'None', value: ''},
];
