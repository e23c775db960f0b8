import {FeatureFlag} from '#/constants/featureFlags';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {accountDataFetchStatusSelector} from './accountData';
import {isChargedOffOrBankruptSelector} from './accountStanding';
import {isCardSuspendedSelector} from './card';
import {getFeatureFlagValue} from './featureFlags';
import {shouldRenderUpdateModalSelector} from './incomeUpdate';
import {brokenConnectionsSelector} from './institutions';
import {dismissedModalsSelector} from './modals';
import {isOperationFinishedSelector} from './operations';
import {areProductInteractionsKnownSelector, productInteractionHasTypeSelector} from './productInteractions';
import {hasScheduledPaymentSelector} from './scheduledPayments';
import {shouldShowSettlementOffersSelector} from './settlementOffers';

const hasRelinkingFlag = getFeatureFlagValue(FeatureFlag.BANK_RELINKING);
const hasIncomeFlag = getFeatureFlagValue(FeatureFlag.INCOME_UPDATE);
const hasDismissedRelinking = productInteractionHasTypeSelector(
  productInteractionNames.BANK_RELINKING_MODAL_DISMISSED,
  productInteractionTypes.DISMISSED,
);

/** When each notice is due, in the order in which they come. */
const rules = {
  [ModalName.cardSuspendedNotification]: (state: RootState) =>
    isCardSuspendedSelector(state) &&
    !hasScheduledPaymentSelector(state) &&
    !isChargedOffOrBankruptSelector(state) &&
    !shouldShowSettlementOffersSelector(state) &&
    !dismissedModalsSelector(state).includes(ModalName.cardSuspendedNotification),
  [ModalName.bankRelinking]: (state: RootState) =>
    Boolean(hasRelinkingFlag(state)) &&
    areProductInteractionsKnownSelector(state) &&
    !hasDismissedRelinking(state) &&
    !dismissedModalsSelector(state).includes(ModalName.bankRelinking) &&
    brokenConnectionsSelector(state).length > 0,
  [ModalName.incomeUpdate]: (state: RootState) =>
    Boolean(hasIncomeFlag(state)) &&
    areProductInteractionsKnownSelector(state) &&
    shouldRenderUpdateModalSelector(state),
};

export type NoticeAfterSignIn = keyof typeof rules;

export const getDueNotices = (state: RootState) =>
  (Object.keys(rules) as NoticeAfterSignIn[]).filter(name => rules[name](state));

/** All that decides on these notices has been answered, or has failed. */
export const areNoticesDecidedSelector = (state: RootState): boolean =>
  accountDataFetchStatusSelector(state) === FETCH_STATUS.SUCCESS &&
  (
    [
      'getFeatureFlags',
      'getIncome',
      'getMemberRepricingDecision',
      'getPayments',
      'getProductInteractions',
      'getSettlementOffers',
      'getUser',
    ] as const
  ).every(name => isOperationFinishedSelector(state, name)) &&
  // Only this notice needs the banks, which come last.
  (!hasRelinkingFlag(state) || isOperationFinishedSelector(state, 'updateConnections'));
