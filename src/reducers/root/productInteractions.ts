import {keyBy} from 'es-toolkit/array';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {ProductInteractionAnswer} from '#/api/application';
import type {ProductInteractionName, ProductInteractionType} from '#/constants/productInteractions';
import {readDate} from './readDate';

/**
 * A one-time event of the interface, such as an introduction seen. The back-end remembers it, so that it is shown
 * once for each member and not once for each device.
 */
export interface ProductInteraction {
  name: ProductInteractionName;
  lastInteractionType: ProductInteractionType;
  lastInteractionDate: Date | null;
  /** Empty until the back-end has answered a creation. Such an entry cannot be updated, only created again. */
  uuid: string;
}

/** By name. */
export type ProductInteractionsState = Record<string, ProductInteraction>;

export const productInteractionsInitialState: ProductInteractionsState = {};

/** Requests show at once, before the back-end answers: what was dismissed must not come back meanwhile. */
export function productInteractionsReducer(
  state: ProductInteractionsState = productInteractionsInitialState,
  {type, payload}: ReducerAction,
): ProductInteractionsState {
  switch (type) {
    case actionTypes.GET_PRODUCT_INTERACTIONS_SUCCEEDED:
      // What the member has done meanwhile is not in the answer yet.
      return {
        ...state,
        ...keyBy(
          (payload.productInteractions as ProductInteractionAnswer[]).map(interactionOf),
          ({name}) => name,
        ),
      };
    case actionTypes.CREATE_PRODUCT_INTERACTION: {
      const {name, lastInteractionType} = payload.values;
      return withInteraction(state, {name, lastInteractionType, lastInteractionDate: new Date(), uuid: ''});
    }
    case actionTypes.UPDATE_PRODUCT_INTERACTION: {
      const {name, lastInteractionType} = payload.values;
      const known = state[name];
      return known
        ? withInteraction(state, {...known, lastInteractionType, lastInteractionDate: new Date()})
        : state;
    }
    case actionTypes.CREATE_PRODUCT_INTERACTION_SUCCEEDED:
    case actionTypes.UPDATE_PRODUCT_INTERACTION_SUCCEEDED:
      return withInteraction(state, interactionOf(payload.productInteraction));
    default:
      return state;
  }
}

function interactionOf({
  name,
  lastInteractionType,
  lastInteractionDate,
  uuid,
}: ProductInteractionAnswer): ProductInteraction {
  return {name, lastInteractionType, lastInteractionDate: readDate(lastInteractionDate), uuid};
}

function withInteraction(
  state: ProductInteractionsState,
  interaction: ProductInteraction,
): ProductInteractionsState {
  return {...state, [interaction.name]: interaction};
}
