import type {MatchingRoute} from '#/constants/findMatchingRoute';

/** What browsers call the pages outside the signed-in frame. Those within it go by their headers. */
export const screenNames: Partial<Record<MatchingRoute | 'notFound', string>> = {
  confirmPasswordReset: 'New password',
  confirmSent: 'Check your email',
  empty: 'Log in',
  forcedUpdate: 'Update',
  internalImpersonate: 'Log in',
  login: 'Log in',
  memberRepricing: 'Your new card',
  mfa: 'Verify your identity',
  notFound: 'Not found',
  onboarding: 'Account setup',
  recoverAccount: 'Forgot password',
  root: 'Log in',
  setPassword: 'New password',
  settlementOffers: 'Settlement offer',
  setup: 'Create a password',
  splash: 'Welcome',
};
