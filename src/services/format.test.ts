import {formatOrdinal, formatPercentage, formatPhone} from './format';

test('writes phone numbers, and leaves alone what is none', () => {
  expect(['8005550199', '+1 800-555-0199', '5550199', null].map(formatPhone)).toEqual([
    '(800) 555-0199',
    '(800) 555-0199',
    '5550199',
    '',
  ]);
});

test('writes ordinals and rates', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 112, 122].map(formatOrdinal)).toEqual(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 112th 122nd'.split(' '),
  );
  expect([0.0125, 0.01, 0.07].map(formatPercentage)).toEqual(['1.25%', '1%', '7%']);
});
