import {renewToday} from '#/constants/dates';
import {operationSchema} from './operationSchema';
import {getNextTransactionsAction} from './requests';

afterEach(() => jest.useRealTimers());

test('no two operations share a type, or each would move the progress of the other', () => {
  const types = Object.values(operationSchema).flatMap(
    ({requestActionType = [], successActionType, failureActionType}) =>
      [requestActionType, successActionType, failureActionType].flat(),
  );
  expect(new Set(types)).toHaveProperty('size', types.length);
});

test('the first page of activity ends the day after the sign-in, however long the program has run', () => {
  jest.useFakeTimers({now: new Date(2031, 4, 4, 15)});
  renewToday();
  const values = {startDate: new Date(2031, 1, 3), endDate: new Date(2031, 4, 5)};
  expect(operationSchema.transactions.initialPayload?.()).toEqual({values});
  expect(operationSchema.getCashbackTransactions.initialPayload?.()).toEqual({values});
});

test('an older page spans 90 days, also across the change of the clocks', () => {
  const {payload} = getNextTransactionsAction(new Date(2021, 2, 1));
  expect(payload.values).toEqual({startDate: new Date(2021, 2, 1), endDate: new Date(2021, 4, 30)});
});
