import {setPaymentUtcDateFromSelectedDay, setSelectedDayFromPaymentDate} from './autopayDay';

test.each([
  // As the device's clock shows them: a month's end, midnight, and the nights in which clocks change.
  new Date(2026, 0, 31, 22),
  new Date(2026, 1, 28, 23, 59, 59),
  new Date(2026, 2, 1),
  new Date(2026, 2, 8, 2, 30),
  new Date(2026, 2, 29, 1, 30),
  new Date(2026, 9, 31, 23, 30),
  new Date(2026, 10, 1, 1, 30),
  new Date(2026, 11, 31, 21),
])('each day chosen at %s is the day sent, and the day shown', moment => {
  for (let day = 7; day <= 26; day += 1) {
    const paymentDate = setPaymentUtcDateFromSelectedDay(day, moment);
    expect(setSelectedDayFromPaymentDate(paymentDate)).toBe(day);
    // Midnight in New York, which is the same day in the world's time.
    expect(paymentDate.toISOString()).toMatch(
      new RegExp(`-${String(day).padStart(2, '0')}T0[45]:00:00.000Z$`),
    );
  }
});

test.each([
  ['2026-03-16T03:00:00Z', 15],
  ['2026-03-16T04:00:00Z', 16],
  ['2026-01-01T04:59:59Z', 31],
])('a date saved as %s stands for the business day', (saved, day) => {
  expect(setSelectedDayFromPaymentDate(new Date(saved))).toBe(day);
});

test('without a date no day is chosen', () => {
  expect(setSelectedDayFromPaymentDate(null)).toBeNull();
});
