import {DATE_FORMAT_ISO_SECONDS_WITH_OFFSET, DATE_FORMAT_SHORT} from './dateFormats';
import {isDateInPaymentCycle, RelativeDate, utcToZonedTime} from './dates';

const deviceZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

/** What a test expects in each of the zones that the date rules run in. */
const here = <Expected>(expected: Record<'New_York' | 'Los_Angeles' | 'London', Expected>) =>
  expected[deviceZone.split('/')[1] as keyof typeof expected];

test('reads a text without a time as midnight UTC, one without an offset as local time', () => {
  expect(new RelativeDate('2021-03-05').format('short')).toBe(
    here({New_York: '2021-03-04', Los_Angeles: '2021-03-04', London: '2021-03-05'}),
  );
  expect(new RelativeDate('2021-03-05T00:00:00').format(DATE_FORMAT_SHORT)).toBe('2021-03-05');
  expect(new RelativeDate(0).getTime()).toBe(0);
  expect(() => new RelativeDate('soon')).toThrow('Invalid date');
});

test('moves by the calendar and by the clock without touching the date itself', () => {
  const endOfJanuary = new RelativeDate('2021-01-31T09:30:00');
  expect(endOfJanuary.add.months(1).format('yyyy-MM-dd HH:mm')).toBe('2021-02-28 09:30');
  expect(new RelativeDate('2020-02-29T12:00:00').add.years(1).format('short')).toBe('2021-02-28');
  expect(endOfJanuary.sub.weeks(1).startOf.month().format('short')).toBe('2021-01-01');
  expect(endOfJanuary.format('short')).toBe('2021-01-31');

  // Each zone puts its clocks forward in the night to the second day named here.
  const dayBefore = new RelativeDate(
    `${here({New_York: '2021-03-13', Los_Angeles: '2021-03-13', London: '2021-03-27'})}T12:00:00`,
  );
  expect(dayBefore.add.days(1).getHours()).toBe(12);
  expect(dayBefore.add.hours(24).getHours()).toBe(13);
});

test('tells the days of the payment cycle apart to the second', () => {
  const cycle = {statementDate: new Date(2021, 2, 5, 15), dueDate: new Date(2021, 2, 30, 8)};
  const isIn = (testDate: Date | null) => isDateInPaymentCycle({...cycle, testDate});
  expect(isIn(new Date(2021, 2, 5))).toBe(true);
  expect(isIn(new Date(2021, 2, 4, 23, 59, 59))).toBe(false);
  expect(isIn(new Date(2021, 2, 30, 23, 59, 59))).toBe(true);
  expect(isIn(new Date(2021, 2, 31))).toBe(false);
  expect(isIn(null)).toBe(false);
});

test('compares whole days and instants', () => {
  const noon = new RelativeDate('2021-03-05T12:00:00');
  expect(noon.isSameDayOrBefore('2021-03-05T08:00:00')).toBe(true);
  expect(noon.isBefore('2021-03-05T08:00:00')).toBe(false);
  expect(noon.isSameDayOrBefore(new Date(2021, 2, 4, 23))).toBe(false);
  expect(noon.isWithinInterval({start: noon, end: noon})).toBe(true);
});

describe('business time', () => {
  test.each([
    ['2021-07-01T02:30:00Z', '2021-06-30 22:30'],
    ['2021-12-31T05:00:00Z', '2021-12-31 00:00'],
    // The nights in which New York puts its clocks forward, and back.
    ['2021-03-14T06:59:59Z', '2021-03-14 01:59'],
    ['2021-11-07T07:00:00Z', '2021-11-07 02:00'],
  ])('%s is %s in New York, and comes back', (instant, wallTime) => {
    const businessTime = new RelativeDate(instant).utcToBusinessTz();
    expect(businessTime.format('yyyy-MM-dd HH:mm')).toBe(wallTime);
    expect(businessTime.businessTzToUtc().getTime()).toBe(Date.parse(instant));
  });

  test('names midnight in New York for a business day', () => {
    const midnight = new RelativeDate(new Date(2021, 2, 26)).businessTzToUtc();
    expect(midnight.toISOString()).toBe('2021-03-26T04:00:00.000Z');
    expect(midnight.format(DATE_FORMAT_ISO_SECONDS_WITH_OFFSET)).toBe(
      here({
        New_York: '2021-03-26T00:00:00-04:00',
        Los_Angeles: '2021-03-25T21:00:00-07:00',
        London: '2021-03-26T04:00:00+00:00',
      }),
    );
  });

  test('knows zones that are not a whole hour away', () => {
    const there = utcToZonedTime(new Date('2021-03-05T12:00:00.250Z'), 'Asia/Kolkata');
    expect([there.getHours(), there.getMinutes(), there.getMilliseconds()]).toEqual([17, 30, 250]);
  });
});
