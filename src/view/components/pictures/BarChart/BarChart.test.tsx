/*
 * Renders the chart with two months and checks what a press reports and hands back, and which
 * values get a label.
 */
import {analyticsEvents} from '#/constants/analyticsEvents';
import {press, render, screen} from '#/testing';
import {BarChart} from '.';

/**
 * Months count from 0 in a Date, so 9 is October.
 */
const october = new Date(2025, 9, 1);
const november = new Date(2025, 10, 1);
/**
 * 33.89 tells rounding down from rounding to the nearest, which would give 34%.
 */
const data = [
  {date: october, label: 'Oct', value: 33.89},
  {date: november, highlight: true, label: 'Nov', value: 0},
];

test('pressing a month records it and hands its date back', async () => {
  const record = jest.spyOn(analyticsEvents.ON_PRESS, 'record').mockImplementation();
  const setDate = jest.fn();
  await render(<BarChart data={data} dateSelected={november} setDate={setDate} />);
  // The bars are radio buttons because setDate is given; without top labels the name is the label
  // alone.
  press(screen.getByRole('radio', {name: 'Oct'}));
  expect(record).toHaveBeenCalledWith({
    currentDate: november,
    location: 'insights-month-summary-bar-chart',
    monthName: 'October',
    trigger: 'month-changed',
  });
  expect(setDate).toHaveBeenCalledWith({date: october});
});

test('labels are whole percentages, and a month without a value has none', async () => {
  await render(<BarChart data={data} dateSelected={november} hasTopLabel />);
  expect(screen.queryByText('33%')).toBeTruthy();
  expect(screen.queryByText('0%')).toBeNull();
});
