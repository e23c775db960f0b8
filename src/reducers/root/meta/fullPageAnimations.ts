import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';

export const ANIMATION_TYPES = {CONFETTI: 'CONFETTI'} as const;
type AnimationType = (typeof ANIMATION_TYPES)[keyof typeof ANIMATION_TYPES];

/** The animation that plays over the whole signed-in frame. */
export interface FullPageAnimationsState {
  animationType: AnimationType | null;
}

const initialFullPageAnimationState: FullPageAnimationsState = {animationType: null};

const confetti: FullPageAnimationsState = {animationType: ANIMATION_TYPES.CONFETTI};

/** Confetti celebrates an activated card and an accepted credit-limit increase. */
export function fullPageAnimationsReducer(
  state: FullPageAnimationsState = initialFullPageAnimationState,
  {type, payload}: ReducerAction,
): FullPageAnimationsState {
  switch (type) {
    case actionTypes.TRIGGER_CONFETTI_ANIMATION:
      return confetti;
    case actionTypes.ACTIVATE_CARD_SUCCEEDED:
      return payload?.active === true ? confetti : state;
    case actionTypes.UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS_SUCCEEDED:
      return payload?.status === LineIncreaseOfferStatus.ACCEPTED ? confetti : state;
    case actionTypes.DEACTIVATE_FULL_PAGE_ANIMATION:
      return initialFullPageAnimationState;
    default:
      return state;
  }
}
