import {endOfMonth} from 'date-fns/endOfMonth';
import {startOfMonth} from 'date-fns/startOfMonth';
import {actionTypes} from '#/actions/actionTypes';
import {getToday} from '#/constants/dates';
import {i2cAprIdType} from '#/constants/transactions';
import {runtimeFlags} from '#/services/runtimeFlags';
import {type StatementResponse, statementsReducer} from './statements';

const statement = (fields: Partial<StatementResponse>): StatementResponse => ({
  displayLabel: 'March',
  minimumPaymentAmount: 25,
  remainingMinimumPayment: 25,
  remainingStatementBalance: 220.78,
  statementDate: '2024-03-26',
  statementDateFrom: '2024-02-26',
  statementDateTo: '2024-03-25',
  totalPaymentAmount: 0,
  ...fields,
});
const open = statement({displayLabel: 'April', statementDate: '2024-04-26'});
const closed = statement({
  aprDetails: {
    aprDetail: [
      {aprId: i2cAprIdType.CashAdvApr, interestAccrued: -9},
      {aprId: i2cAprIdType.PurchaseApr, interestAccrued: -1.1},
    ],
  },
  paymentDueDate: '2024-04-18',
  statementBalance: -245.78,
  url: '/statement.pdf',
});
const previous = statement({displayLabel: 'February', statementBalance: -100.2, statementDate: '2024-02-26'});

const reduce = (...statements: StatementResponse[]) =>
  statementsReducer(undefined, {type: actionTypes.GET_STATEMENT_SUCCEEDED, payload: {statements}});

test.each(['https://api.ex.test/v3', 'https://api.ex.test/v3/'])(
  'only the dates decide which cycle is open, closed and past; documents lie below %s',
  address => {
    runtimeFlags.API = address;
    const state = reduce(previous, open, closed);

    expect(state).toEqual(reduce(open, closed, previous));
    expect(state.openCycleDateValues?.displayLabel).toBe('April');
    expect(state.feedDataList).toEqual([
      {
        date: new Date(2024, 2, 26),
        displayLabel: 'March',
        downloadUrl: 'https://api.ex.test/v3/statement.pdf',
      },
      {date: new Date(2024, 1, 26), displayLabel: 'February', downloadUrl: null},
    ]);
  },
);

test.each([
  {
    what: 'a balance after another',
    cycles: [open, closed, previous],
    amounts: {balance: 245.78, interestAccrued: 1.1, netActivity: 144.48, previousBalance: 100.2},
  },
  {
    what: 'the first balance',
    cycles: [open, closed],
    amounts: {balance: 245.78, interestAccrued: 1.1, netActivity: 244.68, previousBalance: 0},
  },
  {
    what: 'a balance of nothing, without a minus sign',
    cycles: [open, statement({statementBalance: 0})],
    amounts: {balance: 0, interestAccrued: 0, netActivity: 0, previousBalance: 0},
  },
])('amounts owed are positive: $what', ({cycles, amounts}) => {
  expect(reduce(...cycles).closedStatement).toMatchObject(amounts);
});

test('before the first statement the open cycle is the current month', () => {
  expect(reduce(open)).toMatchObject({
    closedStatement: null,
    feedDataList: [],
    openCycleDateValues: {
      billingCycleFromDate: startOfMonth(getToday()),
      billingCycleToDate: endOfMonth(getToday()),
      displayLabel: 'April',
    },
  });
  expect(reduce().openCycleDateValues).toBeNull();
});

test('a sum that an answer lacks a number for is unknown', () => {
  const unread = statement({statementBalance: null, statementDate: '2024-02-26'});
  expect(reduce(open, closed, unread).closedStatement).toMatchObject({
    netActivity: null,
    previousBalance: null,
  });
  expect(reduce(open, closed).closedStatement).toMatchObject({netActivity: 244.68, previousBalance: 0});
});
