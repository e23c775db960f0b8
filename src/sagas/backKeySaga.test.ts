/*
 * Checks the list of visited routes and the target of the back key as plain functions, without a
 * device or a store.
 */
import {getBackTarget, getUpdatedVisitedRoutes} from './backKeySaga';

/**
 * Feeds the paths in one by one, as `watchBackKey` does on each move.
 */
const visit = (...paths: string[]) =>
  paths.reduce<readonly string[]>((visited, path) => getUpdatedVisitedRoutes(path, visited), []);

// In the second row the return to /app equals the route before the last, so the list shrinks to
// /app alone and no target is left.
test.each([
  [['/app', '/app/payments'], '/app'],
  [['/app', '/app/payments', '/app'], null],
  [['/app', '/app/perks', '/app/perks'], '/app'],
  [['/splash', '/login'], '/splash'],
  [['/login', '/app'], null],
  [['/login', '/mfa'], null],
  [['/mfa', '/app'], null],
  [['/mfa', '/onboarding'], '/mfa'],
  [['/onboarding', '/app'], null],
  [['/settlement-offers', '/app'], null],
  [['/login', '/settlement-offers', '/app', '/settlement-offers'], '/app'],
  [['/login', '/settlement-offers', '/app', '/settlement-offers', '/app'], null],
])('after %j the back key leads to %s', (paths, target) => {
  expect(getBackTarget(visit(...paths))).toBe(target);
});

test('the oldest of many routes are forgotten', () => {
  const paths = Array.from({length: 60}, (_, index) => `/app/${index}`);
  // The last 50 are kept and the new one is added, which makes 51: /app/9 to /app/59.
  expect(visit(...paths)).toEqual(paths.slice(-51));
});
