/*
 * Runs the group filter over preferences with unsorted keys and an unknown group, "toast", which
 * must not show in either case.
 */
import {filterNotificationGroups} from './NotificationCenter';

test.each([
  [false, ['promotions', 'upcoming_payments']],
  [true, ['promotions', 'purchases', 'upcoming_payments']],
])('with all groups asked for: %s, the known ones show in their order', (showAll, expected) => {
  const preferences = {upcoming_payments: {}, toast: {}, purchases: {}, promotions: {}};
  expect(filterNotificationGroups(preferences, showAll)).toEqual(expected);
});
