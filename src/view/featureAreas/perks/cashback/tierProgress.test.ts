import {getNextRate, getStatusLabel} from './tierProgress';

const [PENDING, CONFIRMED] = [1, 2];
const six = Array.from({length: 6}, () => CONFIRMED);

test.each([
  [[], 'Make six on-time monthly payments'],
  [[CONFIRMED, CONFIRMED, PENDING], 'Awesome! Your 9th on-time payment is pending.'],
  [[...six.slice(1), PENDING], 'Awesome! Your 9th on-time payment is pending.'],
  [six, 'Congrats! Your offer will go into effect on 02/01/27.'],
  [[...six, CONFIRMED], 'Congrats! Your offer will go into effect on 02/01/27.'],
])('payments %j read "%s"', (statuses, text) => {
  const today = new Date(2027, 0, 31);
  expect(getStatusLabel({statuses, today, totalOnTimePayments: 8}).text).toBe(text);
});

test.each([
  [0.01, 0.0125],
  [0.0125, 0.015],
  [0.015, 0.015],
  [0.02, 0.01],
])('after %d comes %d', (rate, next) => expect(getNextRate(rate)).toBe(next));
