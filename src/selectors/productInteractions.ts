import type {ProductInteractionName, ProductInteractionType} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';

/** Each of these makes a selector for the event of that name. */
export const productInteractionSelector = (name: ProductInteractionName) => (state: RootState) =>
  state.productInteractions[name];

export const productInteractionHasTypeSelector =
  (name: ProductInteractionName, type: ProductInteractionType) => (state: RootState) =>
    state.productInteractions[name]?.lastInteractionType === type;

export const productInteractionHasTypesSelector =
  (name: ProductInteractionName, types: readonly ProductInteractionType[]) => (state: RootState) => {
    const interaction = state.productInteractions[name];
    return interaction !== undefined && types.includes(interaction.lastInteractionType);
  };

export const productInteractionLastInteractionDateSelector =
  (name: ProductInteractionName) => (state: RootState) =>
    state.productInteractions[name]?.lastInteractionDate ?? null;
