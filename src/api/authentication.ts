import type {ChecklistPolicyName} from '#/constants/signIn';
import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {settings} from '#/services/settings';
import {joinAddress} from '#/services/urls';
import {callBackEnd, noAnswer} from './callBackEnd';
import httpRequest from './httpStatusChannel';

/** A new session token, a JSON Web Token. */
export interface TokenAnswer {
  token: string;
}

export interface SuccessAnswer {
  success: boolean;
}

interface SignInValues {
  email: string;
  password: string;
  /** Missing when the device's storage fails; the back-end then does not remember the device. */
  deviceUuid?: string | null;
}

/** Signs in with HTTP Basic authentication, the only call without the session token. */
export const authenticateUser = ({values: {deviceUuid, email, password}}: {values: SignInValues}) =>
  callBackEnd<TokenAnswer>(
    {
      apiResource: apiResources.login,
      isChange: true,
      method: deviceUuid ? HttpMethod.Post : HttpMethod.Get,
      ...(deviceUuid && {paramsObject: {device_uuid: deviceUuid}}),
      headers: {Authorization: `Basic ${base64OfUtf8(`${email}:${password}`)}`},
      requiresBearerTokenAuthentication: false,
    },
    () => mockRequest('login'),
  );

/** `btoa` alone takes one byte a character and fails on "€". */
const base64OfUtf8 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join(''));

/** Sends the link with which a new member sets up the account. */
export const accountSetup = ({values}: {values: {email: string}}) =>
  callBackEnd<SuccessAnswer>(
    {apiResource: apiResources.accountSetup, method: HttpMethod.Post, payload: values},
    () => mockRequest('forgotPassword'),
  );

export const forgotPassword = ({values: {email}}: {values: {email: string}}) =>
  callBackEnd<SuccessAnswer>(
    {apiResource: apiResources.forgotPassword, method: HttpMethod.Post, payload: {email}},
    () => mockRequest('forgotPassword'),
  );

interface SetPasswordAnswer {
  passwordUpdateSuccess: boolean;
  isNewUser?: boolean;
  uuid?: string;
}

/** Sets the password of a member who came by an e-mailed link; `token` is the link's. */
export const setPassword = ({
  values,
}: {
  values: {newPassword: string; newPasswordConfirmation: string; token: string | null};
}) =>
  callBackEnd<SetPasswordAnswer>(
    {
      apiResource: apiResources.setPassword,
      method: HttpMethod.Post,
      paramsObject: {shouldReturnIsNewUser: true},
      payload: values,
    },
    () => mockRequest('setPassword'),
  );

/** Checks the token of a password-reset link. */
export const resetToken = ({token}: {token: string}) =>
  callBackEnd<{factorTokenVerified: boolean}>(
    {apiResource: apiResources.resetToken, method: HttpMethod.Get, paramsObject: {token}},
    () => mockRequest('resetToken'),
  );

export const changePassword = ({newPassword}: {newPassword: string}) =>
  callBackEnd<void>(
    {apiResource: apiResources.login, method: HttpMethod.Put, payload: {password: newPassword}},
    noAnswer,
  );

/**
 * Turns a staff member's sign-in link into a session of the member. Always asks the production back-end,
 * also in a build that talks to another one.
 */
export const exchangeImpersonateToken = ({token}: {token: string}) =>
  httpRequest<TokenAnswer>({
    url: joinAddress(settings.TOVRA_API_PROD, apiResources.impersonateToken),
    method: HttpMethod.Post,
    payload: {token},
  });

/** The checks that a new password must pass; only the keys count. */
export const getPasswordPolicy = () =>
  callBackEnd<{policies?: Partial<Record<ChecklistPolicyName, unknown>>} | undefined>(
    {apiResource: apiResources.passwordPolicy, method: HttpMethod.Get},
    () => ({policies: {length: '', regex: ''}}),
  );

interface PasswordValidityAnswer {
  checks: Partial<Record<ChecklistPolicyName, {feedback: string | null; passed: boolean}>>;
  passed: boolean;
  tier: string;
}

export const checkPasswordValidity = ({payload}: {payload: object}) =>
  callBackEnd<PasswordValidityAnswer>(
    {apiResource: apiResources.passwordPolicy, method: HttpMethod.Post, payload},
    () => {
      const passed = {feedback: null, passed: true};
      return {checks: {length: passed, regex: passed}, passed: true, tier: 'very_strong'};
    },
  );
