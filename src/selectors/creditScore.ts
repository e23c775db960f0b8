import {MAXIMUM_CREDIT_SCORE, MINIMUM_CREDIT_SCORE} from '#/constants/card';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {productInteractionHasTypeSelector} from './productInteractions';

export const creditScoreSelector = (state: RootState) => state.creditScore;

export const isCreditScoreValid = (score: number | null | undefined): score is number =>
  score != null && score >= MINIMUM_CREDIT_SCORE && score <= MAXIMUM_CREDIT_SCORE;

const hasOpenedFactorsSelector = productInteractionHasTypeSelector(
  productInteractionNames.CREDIT_SCORE_FACTORS_MODAL_HINT,
  productInteractionTypes.COMPLETED,
);

/** Until the member has pressed the score once, the card says that there is more behind it. */
export const shouldShowCreditTappabilityHintSelector = (state: RootState) =>
  creditScoreSelector(state).vantageScore != null && !hasOpenedFactorsSelector(state);
