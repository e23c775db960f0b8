import {actionTypes} from '#/actions/actionTypes';
import {initializeSaga} from '../initializeSaga';
import {logoutSaga} from '../logoutSaga';
import {
  activateCardSucceeded,
  autopaySettingsSucceeded,
  bankAccountAdded,
  onboardingStepFailed,
  onboardingStepSuccess,
  storeOnboardingStep,
} from '../onboardingSaga';
import {clearRememberedEmail} from '../rememberedEmailSagas';
import {handleFactorTokenVerification} from '../tokenLinkSagas';
import type {Watcher} from './types';

/** The way into the application and out of it, and the wizard for new accounts. */
export const signInWatchers: readonly Watcher[] = [
  {types: actionTypes.INITIALIZE, mode: 'latest', task: initializeSaga, outlivesSession: true},
  {types: actionTypes.LOGOUT, mode: 'every', task: logoutSaga, outlivesSession: true},
  {types: actionTypes.TOGGLE_REMEMBER_EMAIL, mode: 'every', task: clearRememberedEmail},
  {
    types: actionTypes.INITIATE_FACTOR_TOKEN_VERIFICATION,
    mode: 'every',
    task: handleFactorTokenVerification,
    outlivesSession: true,
  },

  {
    types: [actionTypes.MANUALLY_ADD_BANK_ACCOUNT_SUCCEEDED, actionTypes.POST_CONNECTION_SUCCEEDED],
    mode: 'latest',
    task: bankAccountAdded,
  },
  {types: actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED, mode: 'latest', task: autopaySettingsSucceeded},
  {types: actionTypes.ACTIVATE_CARD_SUCCEEDED, mode: 'latest', task: activateCardSucceeded},
  {types: actionTypes.GET_ONBOARDING_STEP, mode: 'latest', task: storeOnboardingStep},
  {types: actionTypes.GET_ONBOARDING_STEP_SUCCEEDED, mode: 'latest', task: onboardingStepSuccess},
  {types: actionTypes.GET_ONBOARDING_STEP_FAILED, mode: 'latest', task: onboardingStepFailed},
];
