import {put} from 'typed-redux-saga';
import {createProductInteraction} from '#/actions/requests';
import {
  type ProductInteractionName,
  productInteractionNames,
  productInteractionTypes,
} from '#/constants/productInteractions';

/** The back-end remembers a challenge as done, whatever the member turns off or removes later. */
const complete = (name: ProductInteractionName) =>
  function* completeChallenge() {
    yield* put(createProductInteraction({lastInteractionType: productInteractionTypes.COMPLETED, name}));
  };

export const autopaySaga = complete(productInteractionNames.ZENT_AUTOPAY_ENABLED);
export const bankLinkingSaga = complete(productInteractionNames.ZENT_BANK_LINKING_ENABLED);
