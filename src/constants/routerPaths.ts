import {settings} from '#/services/settings';

const paths = {
  accounts: '/app/accounts',
  addBankAccount: '/app/add-bank-account',
  biometrics: '/biometrics',
  confirmPasswordReset: '/confirm',
  confirmSent: '/confirm-sent',
  empty: '',
  forcedUpdate: '/forcedUpdate',
  help: '/app/settings/help',
  insights: '/app/insights',
  internalImpersonate: '/internal/impersonate',
  limitIncrease: '/app/limit-increase',
  login: '/login',
  logout: '/app/logout',
  memberRepricing: '/member-repricing',
  mfa: '/mfa',
  notificationCenterSettings: '/app/settings/notification-center',
  oauth: '/dashboard-oauth',
  onboarding: '/onboarding',
  overview: '/app',
  payments: '/app/payments',
  perks: '/app/perks',
  personalSettings: '/app/settings/personal',
  recoverAccount: '/recover-account',
  root: '/',
  scheduledPayments: '/app/payments/scheduled-payments',
  setPassword: '/set-password',
  settings: '/app/settings',
  settlementOffers: '/settlement-offers',
  setup: '/setup',
  splash: '/splash',
  verifyIdentity: '/app/verify-id',
  zent: '/app/zent',
} as const;

export type RouteKey = keyof typeof paths;

/** A staging build of a branch is served below a folder named after that branch. */
const branchPrefix =
  settings.APP_ENV === 'staging' && !['', 'master'].includes(settings.BRANCH) ? `/${settings.BRANCH}` : '';

/** The path of every route. Screens navigate by these; which screen a path shows is the navigator's matter. */
export const routerPaths = Object.fromEntries(
  Object.entries(paths).map(([key, path]) => [key, branchPrefix + path]),
) as Record<RouteKey, string>;

/** Paths that need no session. */
export const nonAuthedPaths: readonly string[] = [
  routerPaths.setup,
  routerPaths.recoverAccount,
  routerPaths.confirmSent,
  routerPaths.setPassword,
  routerPaths.login,
  routerPaths.oauth,
  routerPaths.root,
  routerPaths.empty,
  routerPaths.forcedUpdate,
  routerPaths.internalImpersonate,
  routerPaths.biometrics,
  routerPaths.splash,
];

export const nonAuthedPathExists = (path: string | null | undefined): path is string =>
  Boolean(path) && nonAuthedPaths.includes(path!);

/** Where a bank's own sign-in page sends the member back to. No screen belongs to it. */
export const PLAID_OAUTH_ROUTE = paths.oauth;
