import type {RootState} from '#/reducers/root/types';

/** Each of these makes a selector for the event of that name. */
export const productInteractionSelector = (name: string) => (state: RootState) =>
  state.productInteractions[name];

export const productInteractionHasTypeSelector = (name: string, type: string) => (state: RootState) =>
  state.productInteractions[name]?.lastInteractionType === type;

export const productInteractionHasTypesSelector =
  (name: string, types: readonly string[]) => (state: RootState) => {
    const interaction = state.productInteractions[name];
    return interaction !== undefined && types.includes(interaction.lastInteractionType);
  };

export const productInteractionLastInteractionDateSelector = (name: string) => (state: RootState) =>
  state.productInteractions[name]?.lastInteractionDate ?? null;
