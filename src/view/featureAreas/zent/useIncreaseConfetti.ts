import {useEffect} from 'react';
import {triggerConfettiAnimation} from '#/actions/creators';
import {createProductInteraction} from '#/actions/requests';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {isImpersonatingSelector} from '#/selectors/meta';
import {isInteractionDueSelector} from '#/selectors/productInteractions';
import {zentLineIncreaseOfferSelector} from '#/selectors/zent';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

/** Celebrates a higher limit, once for each member. Staff who look at the page leave no mark. */
export function useIncreaseConfetti() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(isConfettiDueSelector);
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  useEffect(() => {
    if (!isDue) return;
    dispatch(triggerConfettiAnimation());
    if (!isImpersonating) dispatch(createProductInteraction(confetti));
  }, [dispatch, isDue, isImpersonating]);
}

const confetti = {
  lastInteractionType: productInteractionTypes.DISMISSED,
  name: productInteractionNames.ZENT_INCREASE_CONFETTI_ANIMATION_TRIGGERED,
};

const isUnseenSelector = isInteractionDueSelector(confetti.name, confetti.lastInteractionType);
const isConfettiDueSelector = (state: RootState) =>
  zentLineIncreaseOfferSelector(state)?.status === LineIncreaseOfferStatus.ACCEPTED &&
  isUnseenSelector(state);
