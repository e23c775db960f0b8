import type {Dispatch} from 'redux';
import {__devSetAPI, __devSetPersona} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import type {CARD_PROGRAM} from '#/constants/card';
import type {PersonaCategory} from '#/mocks/chosenPersona';
import {getCardProgramKey, getIsMockLatency} from '#/mocks/mockSwitch';
import {runtimeFlags} from '#/services/runtimeFlags';
import {getInitialPersona, getInitialPersonaCatgory} from './initialPersona';
import {isDevAPISelected} from './options';

export interface MenuChoice {
  /** Base address of the back-end. */
  api: string;
  cardProgram: CARD_PROGRAM;
  isLatencyEnabled: boolean;
  /** Id of the sample member; empty for none. */
  persona: string;
  personaCategory: PersonaCategory;
}

/** What the menu shows when it opens. */
export const readChoice = (): MenuChoice => ({
  api: runtimeFlags.API,
  cardProgram: getCardProgramKey(),
  isLatencyEnabled: getIsMockLatency(),
  persona: getInitialPersona(),
  personaCategory: getInitialPersonaCatgory(),
});

/**
 * Puts a choice into effect. A new back-end or sample member starts the application anew; with a new back-end the
 * sample member has to be chosen afterwards.
 */
export function applyChoice(choice: MenuChoice, dispatch: Dispatch<AppAction>): void {
  const {api, cardProgram, persona, personaCategory} = choice;
  runtimeFlags.withLatency = choice.isLatencyEnabled;
  if (api !== runtimeFlags.API) {
    dispatch(__devSetAPI(api));
    return;
  }
  const isSameMember =
    cardProgram === runtimeFlags.CARD_PROGRAM &&
    persona === String(runtimeFlags.PERSONA) &&
    personaCategory === runtimeFlags.PERSONA_CATEGORY;
  if (isSameMember || !isDevAPISelected(api)) return;
  runtimeFlags.CARD_PROGRAM = cardProgram;
  runtimeFlags.PERSONA_CATEGORY = personaCategory;
  dispatch(__devSetPersona(Number(persona)));
}
