/*
 * Applies the token checks to the stored auth token; reselect reuses each answer while the token
 * is unchanged.
 */
import {createSelector} from 'reselect';
import {hasProvenEmail, hasProvenPhone} from '#/services/authToken';
import {authTokenSelector} from './user';

export const hasPhoneMFAClaimSelector = createSelector([authTokenSelector], hasProvenPhone);
export const hasEmailMFAClaimSelector = createSelector([authTokenSelector], hasProvenEmail);
