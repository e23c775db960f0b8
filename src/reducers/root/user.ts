/*
 * Keeps the store's slice about the member: profile, session tokens, onboarding and an offered
 * credit limit. Most answers go through `withChanges`, which skips undefined, writes null and
 * returns the very same state when nothing differs. So in a case below, null clears a field and
 * undefined leaves it alone. Profiles and submitted forms first pass `userFieldsOf`, which drops
 * unknown fields and the three session fields, so that tokens change only where a case names them.
 */
import {omit, pick} from 'es-toolkit/object';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {CreditLineUpgradeAnswer} from '#/api/credit';
import type {CreditLineUpgradeStatus} from '#/constants/card';
import type {OnboardingSteps} from '#/constants/onboardingSteps';
import {readDate} from './readDate';
import {withChanges} from './withChanges';

/** A higher credit limit on offer. Limits are dollars. */
export interface CreditLineUpgrade {
  /**
   * Made by `readDate` from the answer; the other fields are taken over as they come.
   */
  expirationDate: Date | null;
  offeredLimitMax: number;
  offeredLimitMin: number;
  originalLimit: number;
  status: CreditLineUpgradeStatus;
  /** Once the upgrade is complete. */
  upgradedLimit: number | null;
}

/** Who the member is, and the tokens that speak for the member at the back-end. */
export interface UserState {
  address1: string | null;
  address2: string | null;
  /** The session token, sent with every call. */
  authToken: string | null;
  canChangeAddress: boolean | null;
  city: string | null;
  /** The token of a password-reset or verification link. */
  confirmToken: string | null;
  creditLineUpgrade: CreditLineUpgrade | null;
  dateCreated: Date | null;
  email: string | null;
  firstName: string | null;
  hasDeclaredBankruptcy: boolean;
  /** The member's customer number at the card processor. */
  i2cCustomerId: string | null;
  /**
   * Told apart from having a token: INITIALIZE and the MFA check store a token and leave this as
   * it was.
   */
  isAuthTokenValid: boolean;
  isOnboarded: boolean | null;
  lastName: string | null;
  middleInitial: string | null;
  /** From 0 to 1. */
  onboardingProgress: number | null;
  /** Null once onboarding is over. */
  onboardingStep: OnboardingSteps | null;
  /** Digits only. */
  phone: string | null;
  referralLink: string | null;
  requiresIdentityCheck: boolean;
  stateCode: string | null;
  suffix: string | null;
  zipCode: string | null;
}

/**
 * The keys matter as well as the values: `userFields` is built from them, so a field added here is
 * also accepted from profiles and forms, unless it is left out there with the session fields.
 */
export const userInitialState: UserState = {
  address1: null,
  address2: null,
  authToken: null,
  canChangeAddress: null,
  city: null,
  confirmToken: null,
  creditLineUpgrade: null,
  dateCreated: null,
  email: null,
  firstName: null,
  hasDeclaredBankruptcy: false,
  i2cCustomerId: null,
  isAuthTokenValid: false,
  isOnboarded: null,
  lastName: null,
  middleInitial: null,
  onboardingProgress: null,
  onboardingStep: null,
  phone: null,
  referralLink: null,
  requiresIdentityCheck: false,
  stateCode: null,
  suffix: null,
  zipCode: null,
};

/**
 * `requestValues` is read only for UPDATE_USER_SUCCEEDED. An action without a case here gets the
 * same object back.
 */
export function userReducer(
  state: UserState = userInitialState,
  {type, payload, requestValues}: ReducerAction,
): UserState {
  switch (type) {
    case actionTypes.INITIALIZE:
      // A token from the address wins over the stored one: with `urlToken` "u" and `authToken` "a"
      // the state holds "u". Without either, null clears the old token, while a missing remembered
      // e-mail is undefined and keeps the present one.
      return withChanges(state, {
        authToken: payload.urlToken ?? payload.authToken ?? null,
        confirmToken: payload.token ?? null,
        email: payload.rememberedEmail ?? undefined,
      });
    case actionTypes.AUTH_TOKEN_VALIDATED:
      return withChanges(state, {isAuthTokenValid: true});
    case actionTypes.LOGIN_SUCCEEDED:
      return withChanges(state, {authToken: payload.authToken, isAuthTokenValid: true});
    case actionTypes.CHECK_MFA_CODE_SUCCEEDED:
      // An answer without a token gives undefined here, which keeps the present token.
      return withChanges(state, {authToken: payload?.token});
    case actionTypes.AUTH_TOKEN_INVALIDATED:
      // This has to be null, as `withChanges` would skip undefined and the old token would stay.
      // The profile fields are not touched.
      return withChanges(state, {authToken: null, isAuthTokenValid: false});
    case actionTypes.CONFIRM_TOKEN_SET:
      return withChanges(state, {confirmToken: payload});
    case actionTypes.GET_USER_PROFILE_SUCCEEDED:
      // `dateCreated` must follow the spread, because `userFieldsOf` lets the unread value of the
      // same name through.
      return withChanges(state, {...userFieldsOf(payload), dateCreated: readDate(payload.dateCreated)});
    case actionTypes.UPDATE_USER_SUCCEEDED:
      // The saved fields come from what was sent, not from the answer, of which only a new token
      // is used. Without a token the spread adds nothing and the session keeps its own.
      return withChanges(state, {
        ...userFieldsOf(requestValues?.values),
        ...(payload?.token && {authToken: payload.token}),
      });
    case actionTypes.GET_IDENTITY_VERIFICATION_STATUS_SUCCEEDED:
      return withChanges(state, {requiresIdentityCheck: payload.success});
    case actionTypes.GET_REFER_FRIEND_LINK_SUCCEEDED:
      return withChanges(state, {referralLink: payload.link});
    case actionTypes.GET_CREDIT_LINE_UPGRADE_SUCCEEDED:
      // An answer without an offer leaves an earlier offer in place. One with an offer replaces it
      // whole, and gives a new state even when its values are equal.
      return payload?.offer ? {...state, creditLineUpgrade: creditLineUpgradeOf(payload.offer)} : state;
    case actionTypes.GET_ONBOARDING_STEP_SUCCEEDED:
      // Missing values become null rather than undefined, so that an answer without a step clears
      // the last step.
      return withChanges(state, {
        onboardingProgress: payload.progress ?? null,
        onboardingStep: payload.step ?? null,
      });
    default:
      return state;
  }
}

/** All but the session, which no profile ends. */
const userFields = Object.keys(
  omit(userInitialState, ['authToken', 'confirmToken', 'isAuthTokenValid']),
) as (keyof UserState)[];

/** Answers and forms carry more than the slice keeps, such as a repeated e-mail address. */
const userFieldsOf = (values: object | undefined): Partial<UserState> =>
  pick((values ?? {}) as Partial<UserState>, userFields);

/**
 * Names its fields one by one, so that anything else in the answer stays out of the store.
 */
function creditLineUpgradeOf({
  expirationDate,
  offeredLimitMax,
  offeredLimitMin,
  originalLimit,
  status,
  upgradedLimit,
}: NonNullable<CreditLineUpgradeAnswer['offer']>): CreditLineUpgrade {
  return {
    expirationDate: readDate(expirationDate),
    offeredLimitMax,
    offeredLimitMin,
    originalLimit,
    status,
    upgradedLimit,
  };
}
