import {getLabelLines, type LabelFacts} from './statusLabels';

const day = (date: number) => new Date(2024, 2, date);
const unknown: LabelFacts = {
  daysPastDue: null,
  dueDate: null,
  firstName: null,
  inFlightAmount: 0,
  nextDueDate: null,
  pastDueAmount: null,
  remainingMinPay: null,
  scheduledThisCycle: 0,
  statementLabel: undefined,
  today: day(5),
};
const statement = (dueDate: Date) => ({dueDate, statementLabel: 'February'});
const apology = ["That didn't work. Please try again."];

test.each<[Parameters<typeof getLabelLines>[0], Partial<LabelFacts>, string[]]>([
  ['UPCOMING_PAYMENT', statement(day(5)), ['Your payment is due today.']],
  ['UPCOMING_PAYMENT', statement(day(6)), ['Your payment is due in 1 day.', 'Your payment is due Mar 6.']],
  // The clocks change on the 10th: still eight calendar days.
  [
    'UPCOMING_PAYMENT',
    statement(day(13)),
    ['Your February statement is available.', 'Your payment is due Mar 13.'],
  ],
  ['UPCOMING_PAYMENT', {dueDate: day(6)}, apology],
  ['UPCOMING_PAYMENT', {statementLabel: 'February'}, ['Your payment is due.']],
  ['PAYMENT_PAST_DUE', {daysPastDue: 0}, ['Your payment is past due.']],
  ['PAYMENT_PAST_DUE', {daysPastDue: 1}, ['Your payment is 1 day past due.']],
  ['PAYMENT_PAST_DUE', {daysPastDue: 30}, ['Your payment is 30 days past due.']],
  ['OVERDUE', {daysPastDue: 45}, ['Your payment is past due.']],
  ['OVERDUE', {}, apology],
  ['CARD_ACTIVE', {}, ['Welcome!']],
  [
    'CARD_ACTIVE',
    {firstName: 'Maya', nextDueDate: day(26)},
    ['Welcome, Maya!', 'You have nothing due. Your first payment will be due Mar 26.'],
  ],
  ['FIRST_SPEND', {dueDate: day(26)}, ['Welcome!', 'Your first payment will be due Mar 26.']],
  ['MIN_PAY', {remainingMinPay: 0}, ['Minimum payment paid.', 'To reduce interest, pay more.']],
  ['MIN_PAY', {}, ['Minimum payment scheduled.', 'To reduce interest, pay more.']],
  [
    'LESS_THAN_MIN_PAY',
    {dueDate: day(26), scheduledThisCycle: 5},
    ['Your scheduled payment does not meet the minimum due. Pay more by Mar 26.'],
  ],
  ['LESS_THAN_MIN_PAY_PAST_DUE', {}, ['Pay more to meet your minimum due.']],
  [
    'LESS_THAN_MIN_PAY_PAST_DUE',
    {inFlightAmount: 5, pastDueAmount: 5},
    ['Past due amount scheduled', 'Pay more to meet your minimum due.'],
  ],
  ['CURRENT', {}, apology],
])('%s with %o', (userState, facts, texts) => {
  expect(getLabelLines(userState, {...unknown, ...facts}).map(({text}) => text)).toEqual(texts);
});
