import {getToday} from '#/constants/dates';
import {ProcessorPaymentResponseFactory} from '#/mocks/factories/processorPayments';
import {stateAfter} from '#/testing/stateAfter';
import {
  hasProcessingPaymentSelector,
  postedPaymentsAfterClosedStatementSelector,
  processorPaymentsListSelector,
} from './processorPayments';

const statementInstant = '2024-03-26T04:00:00Z';
const payments = [
  {id: 1, date: '2024-02-20T12:00:00Z', status: 'I'},
  {id: 2, date: statementInstant, status: 'P'},
  {id: 3, date: '2024-03-26T04:01:00Z', status: 'P'},
  {id: 4, date: '2024-04-02T12:00:00Z', status: 'B'},
  {id: 5, date: '2024-04-03T12:00:00Z', status: 'unheard of'},
];
const GET_PAST_PAYMENTS_SUCCEEDED = ProcessorPaymentResponseFactory.build(...payments);

test('payments since the last statement are those processed after it and those in progress, as of today', () => {
  const state = stateAfter({
    GET_PAST_PAYMENTS_SUCCEEDED,
    GET_STATEMENT_SUCCEEDED: {
      statements: [
        {statementDate: '2024-04-26'},
        {statementDate: '2024-03-26', statementDateFrom: '2024-02-26', statementDateTo: '2024-03-25'},
      ],
    },
  });
  expect(postedPaymentsAfterClosedStatementSelector(state)).toMatchObject([
    {id: 3, date: new Date('2024-03-26T04:01:00Z')},
    {id: 1, date: getToday()},
  ]);
});

test('before the first statement all payments count, with their own dates', () => {
  const state = stateAfter({GET_PAST_PAYMENTS_SUCCEEDED});
  const list = processorPaymentsListSelector(state);

  expect(postedPaymentsAfterClosedStatementSelector(state)).toBe(list);
  expect(list.map(({status}) => status)).toEqual([
    undefined,
    'failedNOC',
    'processed',
    'processed',
    'inprogress',
  ]);
});

test.each([
  {payment: {status: 'I'}, isProcessing: true},
  {payment: {status: 'P', onHold: true}, isProcessing: true},
  {payment: {status: 'P'}, isProcessing: false},
])('$payment is still on its way: $isProcessing', ({payment, isProcessing}) => {
  const state = stateAfter({GET_PAST_PAYMENTS_SUCCEEDED: ProcessorPaymentResponseFactory.build(payment)});
  expect(hasProcessingPaymentSelector(state)).toBe(isProcessing);
});

test('a new answer replaces the list, also with an empty one', () => {
  const state = stateAfter({GET_PAST_PAYMENTS_SUCCEEDED});
  const after = stateAfter({GET_PAST_PAYMENTS_SUCCEEDED: {payments: []}}, state);
  expect(processorPaymentsListSelector(after)).toEqual([]);
});
