import {format} from 'date-fns/format';
import {getDatesToDisplay, hasNumber, isDayOutsideRange, lastPaymentDay} from './calendarDays';

const textOf = (range: {minimumDate: Date; maximumDate: Date}) =>
  getDatesToDisplay(range).map(week =>
    week
      .map(day => (hasNumber(day, range) ? format(day, isDayOutsideRange(day, range) ? '(d)' : 'd') : '-'))
      .join(' '),
  );

test('the weeks go from the earliest to the latest day, which both can be chosen', () => {
  // In between New York puts its clocks back, and London has done so the week before.
  const range = {maximumDate: new Date(2025, 10, 5), minimumDate: new Date(2025, 9, 21, 15)};
  expect(textOf(range)).toEqual(['(19) (20) 21 22 23 24 25', '26 27 28 29 30 31 1', '2 3 4 5 - - -']);
});

test('a latest day that is gone leaves one week without a choice', () => {
  const range = {maximumDate: new Date(2025, 10, 18, 23, 59), minimumDate: new Date(2025, 10, 19)};
  expect(textOf(range)).toEqual(['(16) (17) (18) (19) (20) (21) (22)']);
});

test('the latest day is that of the business time zone', () => {
  for (const moment of ['2025-11-05T05:00:00Z', '2025-11-06T04:59:59Z']) {
    const range = {maximumDate: lastPaymentDay(new Date(moment)), minimumDate: new Date(2025, 10, 4)};
    expect(textOf(range)).toEqual(['(2) (3) 4 5 (6) (7) (8)']);
  }
});
