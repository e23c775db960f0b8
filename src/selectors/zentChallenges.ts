import {createSelector} from 'reselect';
import {FeatureFlag} from '#/constants/featureFlags';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {FULL_STREAK_LENGTH} from '#/constants/zent';
import type {RootState} from '#/reducers/root/types';
import {autopayEnabledSelector} from './autopaySettings';
import {getFeatureFlagValue} from './featureFlags';
import {institutionAccountsWithConnectionSelector} from './linkedAccounts';
import {isInteractionDueSelector, productInteractionHasTypeSelector} from './productInteractions';
import {zentLineIncreaseOfferSelector, zentPaymentStreakSelector} from './zent';

/** One challenge of the programme's second version. It follows from what is known anyway, and is stored nowhere. */
export interface ZentChallenge {
  key: 'earn-a-cli' | 'autopay' | 'bank-linking';
  isCompleted: boolean;
  /** Whole percent. */
  progress: number;
}

/** Done with the first offer, however that ended. */
export const creditLimitIncreaseChallengeSelector = createSelector(
  [zentLineIncreaseOfferSelector, zentPaymentStreakSelector],
  (offer, streak): ZentChallenge => ({
    key: 'earn-a-cli',
    isCompleted: offer !== null,
    progress: Math.round(((streak?.streak ?? 0) / FULL_STREAK_LENGTH) * 100),
  }),
);

const {ZENT_AUTOPAY_ENABLED, ZENT_BANK_LINKING_ENABLED} = productInteractionNames;
const hasUsedAutopaySelector = productInteractionHasTypeSelector(
  ZENT_AUTOPAY_ENABLED,
  productInteractionTypes.COMPLETED,
);
const hasLinkedBankSelector = productInteractionHasTypeSelector(
  ZENT_BANK_LINKING_ENABLED,
  productInteractionTypes.COMPLETED,
);

/** Stays done when AutoPay is turned off again. */
export const autopayEnabledChallengeSelector = createSelector(
  [state => hasUsedAutopaySelector(state) || autopayEnabledSelector(state) === true],
  isCompleted => challengeWithoutSteps('autopay', isCompleted),
);

/** Stays done when the accounts are removed again. Hidden ones count. */
export const bankLinkingChallengeSelector = createSelector(
  [state => hasLinkedBankSelector(state) || institutionAccountsWithConnectionSelector(state).length > 0],
  isCompleted => challengeWithoutSteps('bank-linking', isCompleted),
);

const challengeWithoutSteps = (key: ZentChallenge['key'], isCompleted: boolean): ZentChallenge => ({
  key,
  isCompleted,
  progress: isCompleted ? 100 : 0,
});

/** Which version of the programme the member takes part in. */
export const zentVersionSelector = getFeatureFlagValue(FeatureFlag.ZENT_V2);

/** What the member may take on, in the order of showing. */
export const zentChallengesSelector = createSelector(
  [
    zentVersionSelector,
    creditLimitIncreaseChallengeSelector,
    autopayEnabledChallengeSelector,
    bankLinkingChallengeSelector,
  ],
  (version, limitIncrease, autopay, bankLinking) =>
    version === 'zentV2Challenges' ? [limitIncrease, autopay, bankLinking] : [limitIncrease],
);

const congratulations = {
  autopay: productInteractionNames.ZENT_AUTOPAY_CHALLENGE_MODAL_DISMISSED,
  'bank-linking': productInteractionNames.ZENT_BANK_LINKING_CHALLENGE_MODAL_DISMISSED,
  'earn-a-cli': productInteractionNames.ZENT_CREDIT_LIMIT_INCREASE_CONGRATULATORY_MODAL_DISMISSED,
} as const;

/** The marks still missing for challenges that are done: the member has not been congratulated on these. */
export const dueCongratulationsSelector = (state: RootState) =>
  zentChallengesSelector(state)
    .filter(({isCompleted}) => isCompleted)
    .map(({key}) => congratulations[key])
    .filter(name => isInteractionDueSelector(name, productInteractionTypes.DISMISSED)(state));
