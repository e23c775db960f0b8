import {FeatureFlag} from '#/constants/featureFlags';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {enrolledInZWOTSelector} from './card';
import {getFeatureFlagValue} from './featureFlags';
import {productInteractionHasTypeSelector} from './productInteractions';

export const memberRepricingDecisionSelector = (state: RootState) => state.memberRepricingDecision;

export const isRepricedSelector = (state: RootState) => state.memberRepricingDecision.testCell !== null;

export const shouldShowMemberRepricingSelector = (state: RootState) =>
  isRepricedSelector(state) && state.memberRepricingDecision.decision !== 'close_account';

/** The account is to be closed under the change in terms, whatever the member has chosen. */
export const memberPendingClosureSelector = (state: RootState) =>
  isRepricedSelector(state) && state.memberRepricingDecision.isPendingClosureForChangeInTerms === true;

const activationFlowSelector = getFeatureFlagValue(FeatureFlag.VMQ_ACTIVATION_FLOW);
const hasViewedActivationSelector = productInteractionHasTypeSelector(
  productInteractionNames.VMQ_MEMBER_VIEWED_ACTIVATION,
  productInteractionTypes.COMPLETED,
);

export const shouldShowActivation = (state: RootState): boolean =>
  enrolledInZWOTSelector(state) &&
  Boolean(activationFlowSelector(state)) &&
  !hasViewedActivationSelector(state);

/** "newModal", "noModal", or anything else for neither. */
const zwotActivationSelector = getFeatureFlagValue(FeatureFlag.SHOW_VMQ_ZWOT_ACTIVATION);

export const shouldShowZwotActivationSelector = (state: RootState) =>
  enrolledInZWOTSelector(state) && zwotActivationSelector(state) === 'newModal';

export const shouldHideActivationSelector = (state: RootState) =>
  enrolledInZWOTSelector(state) && zwotActivationSelector(state) === 'noModal';
