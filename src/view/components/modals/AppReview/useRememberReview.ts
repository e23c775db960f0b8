import {createProductInteraction} from '#/actions/requests';
import {type ProductInteractionType, productInteractionNames} from '#/constants/productInteractions';
import {useAppDispatch} from '#/view/hooks/store';

/** Gives what notes how the member took the question. Only a completed one is not asked again. */
export function useRememberReview() {
  const dispatch = useAppDispatch();
  return (lastInteractionType: ProductInteractionType) =>
    void dispatch(
      createProductInteraction({lastInteractionType, name: productInteractionNames.APP_STORE_REVIEW_MODAL}),
    );
}
