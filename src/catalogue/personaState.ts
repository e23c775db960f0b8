import type {CARD_PROGRAM} from '#/constants/card';
import {getPersonas} from '#/mocks/personas';
import {initialState} from '#/reducers/root';
import {type AutopaySettingsAnswer, reduceGetAutopaySettingsSucceeded} from '#/reducers/root/autopaySettings';
import {type CardAnswer, reduceGetCardSucceeded} from '#/reducers/root/card';
import {allSuccessBoundaryOperationsState} from '#/reducers/root/meta/allSuccessBoundaryOperationsState';
import type {RootState} from '#/reducers/root/types';

/**
 * What a sample member puts into the stories' store. Most slices hold the answers as they arrive; only those that
 * the stories could not show so are read first. Someone of the support is signed in, so nothing is recorded.
 */
export function personaState(program: CARD_PROGRAM, id: string): Partial<RootState> {
  const persona = getPersonas(program)[id];
  if (!persona) throw new Error(`There is no sample member ${id}.`);
  return {
    ...persona,
    autopaySettings: reduceGetAutopaySettingsSucceeded(persona.autopaySettings as AutopaySettingsAnswer),
    card: reduceGetCardSucceeded(persona.card as CardAnswer),
    meta: {
      ...initialState.meta,
      auth: {...initialState.meta.auth, impersonatorName: 'whatever'},
      boundaryOperations: allSuccessBoundaryOperationsState,
    },
  };
}
