import {Platform} from 'react-native';
import {nonAuthedPathExists, type RouteKey, routerPaths} from './routerPaths';

/**
 * Phones begin these pages with a new session time, and so with a new frame. In the browser one frame stands around all
 * signed-in pages, and knows where each of them was left.
 */
const withOwnFrame = Platform.OS === 'web' ? [] : (['scheduledPayments', 'zent'] as const);

/**
 * The routes that have a screen of their own, in the order in which a path is held against them: the first one that
 * the path begins with counts. All other signed-in paths begin with that of `overview`.
 */
const matchingOrder = [
  ...withOwnFrame,
  'setup',
  'recoverAccount',
  'confirmSent',
  'setPassword',
  'confirmPasswordReset',
  'login',
  'mfa',
  'biometrics',
  'overview',
  'root',
  'empty',
  'internalImpersonate',
  'splash',
  'onboarding',
  'forcedUpdate',
  'memberRepricing',
  'settlementOffers',
] as const satisfies readonly RouteKey[];

export type MatchingRoute = (typeof matchingOrder)[number];

/** The route whose screen shows a path; null for a path that leads nowhere. */
export const findMatchingRoute = (location: string): MatchingRoute | null =>
  matchingOrder.find(route => matches(route, location)) ?? null;

/** Where an address leads a visitor without a session. */
export const signedOutPage = (pathname: string | null | undefined): string =>
  nonAuthedPathExists(pathname) && pathname !== routerPaths.biometrics && findMatchingRoute(pathname)
    ? pathname
    : routerPaths.login;

/** Every path begins with these two, so they match only themselves. */
const matches = (route: MatchingRoute, location: string) =>
  route === 'root' || route === 'empty'
    ? location === routerPaths[route]
    : location.startsWith(routerPaths[route]);
