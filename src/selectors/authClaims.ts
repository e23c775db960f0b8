import {createSelector} from 'reselect';
import {AUTH_TOKEN_CLAIM} from '#/constants/signIn';
import {convertJwtToObject} from '#/services/authToken';
import {authTokenSelector} from './user';

/** The member has proved a phone number by code. The other sessions are only half open. */
export const hasPhoneMFAClaimSelector = createSelector([authTokenSelector], token => {
  const phones = convertJwtToObject(token)?.[AUTH_TOKEN_CLAIM.MFA_VERIFIED_PHONE_NUMBERS];
  return Array.isArray(phones) && /\d{9}/.test(String(phones[0]));
});

/** The member has proved the e-mail address by code. */
export const hasEmailMFAClaimSelector = createSelector([authTokenSelector], token => {
  const addresses = convertJwtToObject(token)?.[AUTH_TOKEN_CLAIM.MFA_VERIFIED_EMAIL_ADDRESS];
  return (typeof addresses === 'string' || Array.isArray(addresses)) && addresses.length > 0;
});
