import {redemptionAmountError} from './redemptionAmountError';

const TOO_MUCH = "You can't redeem that much at this time.";

test.each([
  ['27.32', undefined],
  ['.5', undefined],
  ['12.345', undefined],
  ['27.33', TOO_MUCH],
  ['0', 'Must be at least $0.01'],
  ['', 'Required'],
  ['1.2.3', 'Invalid amount'],
  ['1e1', 'Invalid amount'],
  ['-5', 'Invalid amount'],
])('of $27.32, "%s" is answered by %s', (text, error) => {
  expect(redemptionAmountError(text, 27.32)).toBe(error);
});
