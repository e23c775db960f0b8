import {findMatchingRoute} from './findMatchingRoute';
import {linkedPaths} from './linkedPaths';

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

test('the application takes no link that it has no page for', () => {
  expect(linkedPaths.filter(path => !findMatchingRoute(path))).toEqual([]);
});
