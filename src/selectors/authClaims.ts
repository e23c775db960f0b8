import {createSelector} from 'reselect';
import {AUTH_TOKEN_CLAIM} from '#/constants/signIn';
import {convertJwtToObject} from '#/services/authToken';
import {authTokenSelector} from './user';

/** What the back-end says in the session token. A token that can't be read proves nothing. */
const claimsSelector = createSelector([authTokenSelector], convertJwtToObject);

/** The member has proved a phone number by code. The other sessions are only half open. */
export const hasPhoneMFAClaimSelector = createSelector([claimsSelector], claims => {
  const phones = claims?.[AUTH_TOKEN_CLAIM.MFA_VERIFIED_PHONE_NUMBERS];
  return Array.isArray(phones) && /\d{9}/.test(String(phones[0]));
});

/** The member has proved the e-mail address by code. */
export const hasEmailMFAClaimSelector = createSelector([claimsSelector], claims => {
  const addresses = claims?.[AUTH_TOKEN_CLAIM.MFA_VERIFIED_EMAIL_ADDRESS];
  return (typeof addresses === 'string' || Array.isArray(addresses)) && addresses.length > 0;
});
