import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {DATE_FORMAT_SHORT} from './dateFormats';
import {confirmedScheduledPaymentDate, getMinPaymentDate, willPostTomorrow} from './paymentDates';

const zones = ['New_York', 'Los_Angeles', 'London'] as const;
const zone = zones.indexOf(Intl.DateTimeFormat().resolvedOptions().timeZone.split('/')[1] as never);

/** What is expected in New York, Los Angeles and London. */
type Expected = [newYork: string, losAngeles: string, london: string];

const NOW = 'now';

test.each<[string, string, ...Expected]>([
  ['the last moment for today', '2025-11-18T19:58:59.999-05:00', NOW, NOW, NOW],
  ['the cut-off', '2025-11-18T19:59:00-05:00', '2025-11-19 00:00', '2025-11-19 00:00', NOW],
  ['20:00 in New York', '2025-11-18T20:00:00-05:00', '2025-11-19 00:00', '2025-11-19 00:00', NOW],
  ['midnight in New York', '2025-11-19T00:00:00-05:00', NOW, NOW, NOW],
  ['the end of a month', '2025-10-31T20:00:00-04:00', '2025-11-01 00:00', '2025-11-01 00:00', NOW],
  // New York is an hour nearer to London on these two days than it mostly is.
  ['the day clocks go forward', '2025-03-09T19:58:59-04:00', NOW, NOW, NOW],
  [
    'the cut-off of that day',
    '2025-03-09T19:59:00-04:00',
    '2025-03-10 00:00',
    '2025-03-10 00:00',
    '2025-03-10 00:00',
  ],
  ['the day clocks go back', '2025-11-02T19:58:59-05:00', NOW, NOW, NOW],
  ['the cut-off of that day', '2025-11-02T19:59:00-05:00', '2025-11-03 00:00', '2025-11-03 00:00', NOW],
])('the earliest payment date at %s', (_, moment, ...expected) => {
  const date = new Date(moment);
  const earliest = getMinPaymentDate(date);
  const isNow = earliest.getTime() === date.getTime();
  expect(isNow ? NOW : format(earliest, 'yyyy-MM-dd HH:mm')).toBe(expected[zone]);
});

test.each<[string, boolean]>([
  ['2025-11-18T19:59:59-05:00', false],
  ['2025-11-18T20:00:00-05:00', true],
  ['2025-11-18T23:59:59-05:00', true],
  ['2025-11-19T00:00:00-05:00', false],
  ['2025-07-01T20:00:00-04:00', true],
])('whether a payment of %s posts tomorrow', (text, expected) => {
  const moment = new Date(text);
  expect(willPostTomorrow(moment, moment)).toBe(expected);
  // Chosen the day before, on a page left open since.
  expect(willPostTomorrow(subDays(moment, 1), moment)).toBe(expected);
  expect(willPostTomorrow(addDays(moment, 1), moment)).toBe(false);
});

describe('the date that is sent', () => {
  const chosenDay = new Date(2025, 10, 20, 12);

  test.each<[string, string, Date, ...Expected]>([
    ['today', '2025-11-18T15:00:00-05:00', new Date(2025, 10, 18), '2025-11-18', '2025-11-18', '2025-11-18'],
    ['a later day', '2025-11-18T15:00:00-05:00', chosenDay, '2025-11-20', '2025-11-20', '2025-11-20'],
    ['a day gone by', '2025-11-21T15:00:00-05:00', chosenDay, '2025-11-21', '2025-11-21', '2025-11-21'],
    // 22:00 of the 5th in Los Angeles, whose business day is over.
    [
      'late in the west',
      '2025-11-06T01:00:00-05:00',
      new Date(2025, 10, 5),
      '2025-11-06',
      '2025-11-06',
      '2025-11-06',
    ],
    // 1:00 of the 19th in London, a business day that has not begun.
    [
      'early in the east',
      '2025-11-18T20:00:00-05:00',
      new Date(2025, 10, 18),
      '2025-11-18',
      '2025-11-18',
      '2025-11-19',
    ],
  ])('names %s', (_, moment, date, ...expected) => {
    expect(confirmedScheduledPaymentDate(date, new Date(moment), DATE_FORMAT_SHORT)).toBe(expected[zone]);
  });

  test('carries the moment of confirmation for today, and stays on the chosen day otherwise', () => {
    const moment = new Date(2025, 10, 18, 15, 4, 5, 678);
    const sentAt = (date: Date) => new Date(confirmedScheduledPaymentDate(date, moment));
    expect(sentAt(new Date(2025, 10, 18, 9))).toEqual(moment);
    expect(sentAt(chosenDay)).toEqual(chosenDay);
    const dayInNewYork = sentAt(new Date(2025, 10, 19)).toLocaleDateString('en-US', {
      day: 'numeric',
      timeZone: 'America/New_York',
    });
    expect(dayInNewYork).toBe('19');
  });
});
