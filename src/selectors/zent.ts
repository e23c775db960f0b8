import {FeatureFlag} from '#/constants/featureFlags';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import type {RootState} from '#/reducers/root/types';
import {getFeatureFlagValue} from './featureFlags';

export const zentPaymentStreakSelector = (state: RootState) => state.zent.paymentStreak;
export const vantageScoreSelector = (state: RootState) => state.zent.vantageScore;
export const zentLineIncreaseOfferSelector = (state: RootState) => state.zent.lineIncreaseOffer;

export const isZentOnSelector = (state: RootState) => Boolean(getFeatureFlagValue(FeatureFlag.ZENT)(state));

/** Whether other screens point the member to the programme: not once an offer is answered or has lapsed. */
export function shouldShowZentCTASelector(state: RootState): boolean {
  const offer = zentLineIncreaseOfferSelector(state);
  return (
    isZentOnSelector(state) &&
    (offer === null || offer.status === LineIncreaseOfferStatus.PENDING_MEMBER_ACTION)
  );
}
