import {TransactionFactory} from '#/mocks/factories/transactions';
import type {ClosedStatement} from '#/reducers/root/statements';
import {statementAmountsOf} from './statementAmounts';

test('fees and later interest stand by themselves, and the lines still make up the balance', () => {
  const statement = {
    interestAccrued: 5,
    netActivity: 50,
    previousBalance: 100,
    statementDateFrom: new Date(2024, 4, 1),
    statementDateTo: new Date(2024, 4, 31),
  } as ClosedStatement;
  const fee = {transactionDate: new Date(2024, 4, 9), transactionTypeId: 'LF'} as const;
  const fees = [
    TransactionFactory.build({...fee, amount: -15}),
    TransactionFactory.build({...fee, amount: 5}),
  ];
  expect(statementAmountsOf(statement, fees, -2)).toEqual({
    feesCharged: 10,
    interestAccrued: 7,
    netActivity: 38,
    previousBalance: 100,
  });
});
