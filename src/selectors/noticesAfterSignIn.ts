import type {OperationName} from '#/actions/operationSchema';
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

const hasDismissedRelinking = productInteractionHasTypeSelector(
  productInteractionNames.BANK_RELINKING_MODAL_DISMISSED,
  productInteractionTypes.DISMISSED,
);

interface Rule {
  isDue: (state: RootState) => boolean;
  /** Absent where the notice can't be switched off. */
  isSwitchedOn?: (state: RootState) => unknown;
  /** What it goes by, besides the flags and the data that every page about the account waits for. */
  needs: readonly [OperationName, ...OperationName[]];
}

/** When each notice is due, in the order in which they come. */
const rules = {
  [ModalName.cardSuspendedNotification]: {
    isDue: state =>
      isCardSuspendedSelector(state) &&
      !hasScheduledPaymentSelector(state) &&
      !isChargedOffOrBankruptSelector(state) &&
      !shouldShowSettlementOffersSelector(state) &&
      !dismissedModalsSelector(state).includes(ModalName.cardSuspendedNotification),
    needs: ['getPayments', 'getSettlementOffers', 'getUser'],
  },
  [ModalName.bankRelinking]: {
    isDue: state =>
      areProductInteractionsKnownSelector(state) &&
      !hasDismissedRelinking(state) &&
      !dismissedModalsSelector(state).includes(ModalName.bankRelinking) &&
      brokenConnectionsSelector(state).length > 0,
    isSwitchedOn: getFeatureFlagValue(FeatureFlag.BANK_RELINKING),
    needs: ['getProductInteractions', 'updateConnections'],
  },
  [ModalName.incomeUpdate]: {
    isDue: state => areProductInteractionsKnownSelector(state) && shouldRenderUpdateModalSelector(state),
    isSwitchedOn: getFeatureFlagValue(FeatureFlag.INCOME_UPDATE),
    needs: ['getIncome', 'getMemberRepricingDecision', 'getProductInteractions'],
  },
} satisfies Partial<Record<ModalName, Rule>>;

export type NoticeAfterSignIn = keyof typeof rules;

const rulesOfThoseSwitchedOn = (state: RootState) =>
  (Object.entries(rules) as [NoticeAfterSignIn, Rule][]).filter(
    ([, {isSwitchedOn}]) => !isSwitchedOn || isSwitchedOn(state),
  );

export const getDueNotices = (state: RootState): NoticeAfterSignIn[] =>
  rulesOfThoseSwitchedOn(state)
    .filter(([, {isDue}]) => isDue(state))
    .map(([name]) => name);

/** All that decides on these notices has been answered, or has failed. */
export const areNoticesDecidedSelector = (state: RootState): boolean =>
  accountDataFetchStatusSelector(state) === FETCH_STATUS.SUCCESS &&
  isOperationFinishedSelector(state, 'getFeatureFlags') &&
  rulesOfThoseSwitchedOn(state)
    .flatMap(([, {needs}]) => needs)
    .every(name => isOperationFinishedSelector(state, name));
