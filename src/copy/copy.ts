import {activityTexts} from './activity';
import {appUpdateTexts} from './appUpdate';
import {autopayTexts} from './autopay';
import {biometricsTexts} from './biometrics';
import {cardTexts} from './card';
import {commonTexts} from './common';
import {homeNoticeTexts} from './homeNotices';
import {incomeTexts} from './income';
import {insightsTexts} from './insights';
import {limitIncreaseTexts} from './limitIncrease';
import {linkedAccountTexts} from './linkedAccounts';
import {manualBankAccountTexts} from './manualBankAccount';
import {notificationCenterTexts} from './notificationCenter';
import {onboardingTexts} from './onboarding';
import {pageTexts} from './pages';
import {paymentTexts} from './payments';
import {perksTexts} from './perks';
import {repricingTexts} from './repricing';
import {scheduledPaymentTexts} from './scheduledPayments';
import {settingsTexts} from './settings';
import {signInTexts} from './signIn';
import {transactionDisputeTexts} from './transactionDispute';
import {validationTexts} from './validation';
import {zentTexts} from './zent';
import {zentChallengeTexts} from './zentChallenges';

export {
  fatalErrorText,
  GENERIC_ERROR_MESSAGE,
  genericFormErrorText,
  mustCallSupportErrorText,
  paymentScheduledConfirmation,
} from './messages';
export {isDateToday} from './scheduledPayments';

/**
 * Every text that members read, by key path. Spaces and line breaks at the end of a text belong to it: the
 * screen puts another text or a link right after it.
 */
export const copy = {
  ...activityTexts,
  ...appUpdateTexts,
  ...autopayTexts,
  ...biometricsTexts,
  ...cardTexts,
  ...commonTexts,
  ...homeNoticeTexts,
  ...incomeTexts,
  ...insightsTexts,
  ...limitIncreaseTexts,
  ...linkedAccountTexts,
  ...manualBankAccountTexts,
  ...notificationCenterTexts,
  ...onboardingTexts,
  ...pageTexts,
  ...paymentTexts,
  ...perksTexts,
  ...repricingTexts,
  ...scheduledPaymentTexts,
  ...settingsTexts,
  ...signInTexts,
  ...transactionDisputeTexts,
  ...validationTexts,
  ...zentTexts,
  ...zentChallengeTexts,
} as const;
