import {addDays} from 'date-fns/addDays';
import type * as application from '#/api/application';
import type * as bankAccounts from '#/api/bankAccounts';
import type * as card from '#/api/card';
import type * as insights from '#/api/insights';
import type * as member from '#/api/member';
import type * as payments from '#/api/payments';
import type * as verification from '#/api/verification';
import type * as zent from '#/api/zent';
import type {FETCH_STATUS} from '#/constants/fetchStatus';
import type {FormSubmission} from '#/constants/formNames';
import type {ModalName} from '#/constants/modalNames';
import {TRANSACTIONS_PAGE_INCREMENT_DAYS} from '#/constants/transactions';
import type {SignOutReasons} from '#/reducers/root';
import type {NotificationToast} from '#/reducers/root/meta/notifications';
import type {LocationModifierData} from '#/reducers/root/router';
import type {OpenAggregatorWidgetArguments} from '#/services/aggregator/types';
import {type ActionType, actionTypes} from './actionTypes';
import {createActionFromSchema} from './operationSchema';

const signal =
  <Type extends ActionType>(type: Type) =>
  () => ({type});

/** The argument becomes the payload. */
const carrier =
  <Payload>(type: ActionType) =>
  (payload: Payload) => ({type, payload});

type Operation = Parameters<typeof createActionFromSchema>[0];

const request = (operation: Operation) => () => createActionFromSchema(operation);

/** Takes the values that the operation's API function takes. Some of these functions share the creator's name. */
const requestWith =
  // biome-ignore lint/suspicious/noExplicitAny: each call takes a record of its own
    <Call extends (values: any) => unknown>(operation: Operation) =>
    (values: Parameters<Call>[0]) =>
      createActionFromSchema(operation, {values});

// Navigation

export const setRoute = (location: string, locationModifierData?: LocationModifierData) => ({
  type: actionTypes.SET_ROUTE,
  payload: {location, locationModifierData},
});
export const setReferrerLocation = carrier<string | null>(actionTypes.SET_REFERRER_LOCATION);
export const openBrowserTab = carrier<string>(actionTypes.OPEN_BROWSER_TAB);
export const browserTabClosed = signal(actionTypes.BROWSER_TAB_CLOSED);

// Modals, toasts and other state of the interface

export const activateModal = carrier<{modalName: ModalName; data?: unknown; isDismissible?: boolean}>(
  actionTypes.ACTIVATE_MODAL,
);
export const deactivateModal = (modal: ModalName) => ({type: actionTypes.DEACTIVATE_MODAL, payload: {modal}});
export const updateModalData = carrier<unknown>(actionTypes.UPDATE_MODAL_DATA);
/** Has the modal remembered as dismissed; it is `deactivateModal` that closes it. */
export const markModalAsDismissed = (modalName: string) => ({type: actionTypes.DISMISS_MODAL, modalName});
export const activateNotificationToast = ({text, type}: NotificationToast) => ({
  type: actionTypes.ACTIVATE_NOTIFICATION_TOAST,
  payload: {text, type},
});
export const deactivateNotificationToast = signal(actionTypes.DEACTIVATE_NOTIFICATION_TOAST);
export const deactivateFullPageAnimation = signal(actionTypes.DEACTIVATE_FULL_PAGE_ANIMATION);
export const toggleAutoPayStatusMessageIsExpanded = signal(
  actionTypes.TOGGLE_AUTO_PAY_STATUS_MESSAGE_IS_EXPANDED,
);
export const setInsightsDate = carrier<{date: Date}>(actionTypes.SET_INSIGHTS_DATE);
export const handleAggregatorLoading = (args: OpenAggregatorWidgetArguments) => ({
  type: actionTypes.AGGREGATOR_LOADING,
  payload: {args},
});

// Session

/** Starts the application with what was read from the device and the page's address. */
export const initialize = carrier<object>(actionTypes.INITIALIZE);
export const logout = carrier<SignOutReasons & {isFromTimer?: boolean}>(actionTypes.LOGOUT);
export const initiateFactorTokenVerification = carrier<string>(
  actionTypes.INITIATE_FACTOR_TOKEN_VERIFICATION,
);
export const setConfirmToken = carrier<string>(actionTypes.CONFIRM_TOKEN_SET);
export const submitFormAsync = carrier<FormSubmission>(actionTypes.FORM_SUBMITTED);
export const toggleRememberEmail = signal(actionTypes.TOGGLE_REMEMBER_EMAIL);
export const authenticateWithBiometrics = signal(actionTypes.AUTHENTICATE_WITH_BIOMETRICS);
export const enrollInBiometrics = signal(actionTypes.ENROLL_IN_BIOMETRICS);
export const unenrollInBiometrics = signal(actionTypes.UNENROLL_IN_BIOMETRICS);
export const optOutOfBiometrics = signal(actionTypes.OPT_OUT_OF_BIOMETRICS);
export const clearOptOutOfBiometrics = signal(actionTypes.CLEAR_OPT_OUT_OF_BIOMETRICS);
export const setBiometricsAuthenticationStatus = carrier<{status: FETCH_STATUS}>(
  actionTypes.SET_BIOMETRICS_AUTHENTICATION_STATUS,
);
export const setBiometricsEnabled = carrier<boolean>(actionTypes.SET_BIOMETRICS_ENABLED);

// Developer menu

export const __devSetAPI = carrier<string>(actionTypes.__DEV__SET_API);
export const __devSetPersona = carrier<number>(actionTypes.__DEV__SET_PERSONA);

// Back-end operations

export const getCardAction = request('card');
export const getIncome = request('getIncome');
export const getZentLineIncreaseOffer = request('getZentLineIncreaseOffer');
export const getZentPaymentStreak = request('getZentPaymentStreak');
export const getMemberRepricingDecision = request('getMemberRepricingDecision');
export const getMinSupportedVersionAction = request('getMinSupportedVersion');
export const getReferFriendLink = request('getReferFriendLink');
export const getScheduledPaymentsAction = request('getScheduledPayments');
export const getServiceStatusAction = request('getServiceStatus');
export const getVantageScore = request('getVantageScore');
export const sendNewUserAddressChangeInstructions = request('sendNewUserAddressChangeInstructions');
export const startCreditLineUpgradeEvaluation = request('startCreditLineUpgradeEvaluation');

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
  createActionFromSchema('getCreditScoreFactors', {values: {reportPullDate}});
export const getDoshMarketingOffers = ({latitude, longitude}: {latitude: number; longitude: number}) =>
  createActionFromSchema('getDoshMarketingOffers', {values: {latitude, longitude}});
export const updateCardStatus = (
  values: Parameters<typeof card.postUpdateCardStatus>[0],
  onSuccess?: () => void,
) => createActionFromSchema('updateCardStatus', {values, onSuccess});

/** One more page of activity, up to where the page before it began. */
const pageFrom = (startDate: Date) => ({
  values: {startDate, endDate: addDays(startDate, TRANSACTIONS_PAGE_INCREMENT_DAYS)},
});
export const getNextTransactionsAction = (startDate: Date) =>
  createActionFromSchema('transactions', pageFrom(startDate));
export const getNextCashbackTransactionsAction = (startDate: Date) =>
  createActionFromSchema('getCashbackTransactions', pageFrom(startDate));
