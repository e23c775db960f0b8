import {findMatchingRoute} from './findMatchingRoute';
import {linkedPaths} from './linkedPaths';
import {routerPaths} from './routerPaths';

test.each([
  ['/app/payments', 'overview'],
  ['/app/limit-increase', 'overview'],
  ['/app/payments/scheduled-payments', 'scheduledPayments'],
  ['/app/zent?persona=201', 'zent'],
  ['/confirm-sent', 'confirmSent'],
  ['/confirm', 'confirmPasswordReset'],
  ['/login/again', 'login'],
  ['/', 'root'],
  ['', 'empty'],
  ['/dashboard-oauth', null],
  ['/lost', null],
])('the path %j is shown by %s', (path, route) => {
  expect(findMatchingRoute(path)).toBe(route);
});

test('every address but that of the way back from a bank has a page', () => {
  expect(Object.values(routerPaths).filter(path => !findMatchingRoute(path))).toEqual([routerPaths.oauth]);
});

test('the application takes no link that it has no page for', () => {
  expect(linkedPaths.filter(path => !findMatchingRoute(path))).toEqual([]);
});
