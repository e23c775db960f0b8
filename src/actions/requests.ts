import {addDays} from 'date-fns/addDays';
import type * as application from '#/api/application';
import type * as bankAccounts from '#/api/bankAccounts';
import type * as card from '#/api/card';
import type * as insights from '#/api/insights';
import type {AggregatorAccountUpdate, NewConnection} from '#/api/institutions';
import type * as member from '#/api/member';
import type * as payments from '#/api/payments';
import type * as verification from '#/api/verification';
import type * as zent from '#/api/zent';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from '#/constants/transactions';
import {createActionFromSchema, type RequestedOperation, readTwice} from './operationSchema';

const request = (operation: RequestedOperation) => () => createActionFromSchema(operation);

/** Takes the values that the operation's API function takes. Some of these functions share the creator's name. */
const requestWith =
  // biome-ignore lint/suspicious/noExplicitAny: each call takes a record of its own
    <Call extends (values: any) => unknown>(operation: RequestedOperation) =>
    (values: Parameters<Call>[0]) =>
      createActionFromSchema(operation, {values});

export const checkAccountsForDepository = request('checkAccountsForDepository');
export const getCreditLineUpgrade = request('getCreditLineUpgrade');
export const getMinSupportedVersionAction = request('getMinSupportedVersion');
export const getReferFriendLink = request('getReferFriendLink');
export const getServiceStatusAction = request('getServiceStatus');
export const getUser = request('getUser');
export const sendNewUserAddressChangeInstructions = request('sendNewUserAddressChangeInstructions');
export const startCreditLineUpgradeEvaluation = request('startCreditLineUpgradeEvaluation');
export const updateConnections = request('updateConnections');

/** The card's data stands one level deeper than other request values. */
export const sendActivationCardRequestAction =
  requestWith<typeof card.sendActivateCardRequest>('activateCard');
export const cancelScheduledPayment =
  requestWith<typeof payments.cancelScheduledPayment>('cancelScheduledPayment');
export const createProductInteraction =
  requestWith<typeof application.createProductInteraction>('createProductInteraction');
export const getInsights = requestWith<typeof insights.getInsights>('getInsights');
export const getInsightsDetails = requestWith<typeof insights.getInsightsDetails>('getInsightsDetails');
export const getOnboardingStepAction = requestWith<typeof member.getOnboardingStep>('getOnboardingStep');
export const sendMFACode = requestWith<typeof verification.sendMFACode>('sendMFACode');
export const updateZentLineIncreaseOfferStatus = requestWith<typeof zent.updateLineIncreaseOfferStatus>(
  'updateZentLineIncreaseOfferStatus',
);
export const updateManualPaymentSource =
  requestWith<typeof bankAccounts.updateManualPaymentSource>('updateManualPaymentSource');
export const updateNotificationPreference = requestWith<typeof member.updateNotificationPreference>(
  'updateNotificationPreference',
);
export const updateProductInteraction =
  requestWith<typeof application.updateProductInteraction>('updateProductInteraction');
export const updateSpendingPlan = requestWith<typeof insights.updateSpendingPlan>('updateSpendingPlan');

export const deleteBankAccount = (id: number) => createActionFromSchema('deleteBankAccount', {values: {id}});
export const disableAutopay = () => createActionFromSchema('disableAutopay', {values: {enabled: false}});
export const getCreditScoreFactors = (reportPullDate: Date) =>
  readTwice(createActionFromSchema('getCreditScoreFactors', {values: {reportPullDate}}));
/** Offers near a position, or anywhere. */
export const getDoshMarketingOffers = (position: {latitude?: number; longitude?: number} = {}) =>
  createActionFromSchema('getDoshMarketingOffers', {values: position});
export const updateCardStatus = (
  values: Parameters<typeof card.postUpdateCardStatus>[0],
  onSuccess?: () => void,
) => createActionFromSchema('updateCardStatus', {values, onSuccess});

/** Removes a linked bank with its accounts. */
export const deleteConnection = (connectionId: number) =>
  createActionFromSchema('deleteConnection', {values: {connectionId}});
export const postConnection = (values: NewConnection) => createActionFromSchema('postConnection', {values});
/** Renames, hides or shows one account at a linked bank. */
export const updateAggregatorAccount = (account: AggregatorAccountUpdate) =>
  createActionFromSchema('updateAggregatorAccount', {values: {accounts: [account]}});
/** Hides or shows several. Their names stay, whatever the updates say. */
export const batchUpdateAggregatorAccount = (accounts: AggregatorAccountUpdate[]) =>
  createActionFromSchema('batchUpdateAggregatorAccount', {values: {accounts}});

/** One more page of activity, up to where the page before it began. */
const pageFrom = (startDate: Date, endDate = addDays(startDate, TRANSACTIONS_PAGE_INCREMENT_DAYS)) => ({
  values: {startDate, endDate},
});
export const getNextTransactionsAction = (startDate: Date) =>
  createActionFromSchema('transactions', pageFrom(startDate));
/** Its page may reach up to an earlier one that could not be read. */
export const getNextCashbackTransactionsAction = (startDate: Date, missingUntil?: Date | null) =>
  createActionFromSchema('getCashbackTransactions', pageFrom(startDate, missingUntil ?? undefined));
