import {TransactionFactory} from '#/mocks/factories/transactions';
import type {ClosedStatement} from '#/reducers/root/statements';
import {statementAmountsOf} from './statementAmounts';

const statement = {
  interestAccrued: 5,
  netActivity: 50,
  previousBalance: 100,
  statementDateFrom: new Date(2024, 4, 1),
  statementDateTo: new Date(2024, 4, 31),
} as ClosedStatement;

test('fees and later interest stand by themselves, and the lines still make up the balance', () => {
  const fee = {transactionDate: new Date(2024, 4, 9), transactionTypeId: 'LF'} as const;
  const fees = [
    TransactionFactory.build({...fee, amount: -15}),
    TransactionFactory.build({...fee, amount: 5}),
  ];
  expect(statementAmountsOf({interestAdjustment: -2, statement, transactions: fees})).toEqual({
    feesCharged: 10,
    interestAccrued: 7,
    netActivity: 38,
    previousBalance: 100,
  });
});

test('what the answers leave out is unknown rather than nothing', () => {
  const unknown = {...statement, netActivity: null, previousBalance: null};
  expect(statementAmountsOf({interestAdjustment: 0, statement: unknown, transactions: []})).toEqual({
    feesCharged: 0,
    interestAccrued: 5,
    netActivity: null,
    previousBalance: null,
  });
  expect(statementAmountsOf({interestAdjustment: 0, statement, transactions: null})).toEqual({
    feesCharged: null,
    interestAccrued: null,
    netActivity: null,
    previousBalance: 100,
  });
});
