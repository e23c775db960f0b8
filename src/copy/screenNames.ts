import type {MatchingRoute} from '#/constants/findMatchingRoute';

/** The pages of the signed-in frame go by their headers, and no browser asks for a face or finger. */
type NamelessRoute = 'biometrics' | 'overview' | 'scheduledPayments' | 'zent';

/** What browsers call the other pages. */
export const screenNames: Record<Exclude<MatchingRoute | 'notFound', NamelessRoute>, string> & {
  [Route in NamelessRoute]?: undefined;
} = {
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
