import {actionTypes} from '#/actions/actionTypes';
import {TransactionResponseFactory} from '#/mocks/factories/transactions';
import {partially} from '#/testing/partially';
import {transactionsReducer} from './transactions';

const reduce = partially(transactionsReducer);

const page = (...records: {id: string; [field: string]: unknown}[]) => ({
  type: actionTypes.GET_TRANSACTIONS_SUCCEEDED,
  payload: {transactions: records.map(record => ({...TransactionResponseFactory.build(), ...record}))},
});

test('a transaction that two pages hold is kept once, as the later page has it', () => {
  const first = reduce(undefined, page({id: 'a', isPending: true}, {id: 'b'}));
  const second = reduce(first, page({id: 'c'}, {id: 'a', isPending: false}, {id: 'c'}));

  expect(second.map(({id}) => id)).toEqual(['a', 'b', 'c']);
  expect(second[0]).toMatchObject({isPending: false});
  expect(first[0]).toMatchObject({isPending: true});
  expect(reduce(second, {...page(), payload: {}})).toBe(second);
});

test.each([
  {merchantCategoryCode: 'RES', category: 'Restaurants'},
  {merchantCategoryCode: 'SB', category: 'Services (business)'},
  {merchantCategoryCode: 'unheard of', category: 'Miscellaneous stores'},
  {merchantCategoryCode: undefined, category: 'Miscellaneous stores'},
])('category $merchantCategoryCode reads "$category"', ({merchantCategoryCode, category}) => {
  const [transaction] = reduce(undefined, page({id: 'a', merchantCategoryCode}));
  expect(transaction!.category).toBe(category);
});

test('an amount is a number, and a transaction that has not posted has no posting date', () => {
  const [transaction] = reduce(undefined, page({id: 'a', amount: '-7.23', businessDate: null}));
  expect(transaction).toMatchObject({amount: -7.23, postedDate: null});
});

test('a redemption shows at once, unless the answer names no amount', () => {
  const redeem = (amount?: number) => ({
    type: actionTypes.CASHBACK_REDEMPTION_SUCCEEDED,
    payload: {amount},
  });
  const before = reduce(undefined, page({id: 'a'}));
  const after = reduce(before, redeem(5));

  expect(after).toMatchObject([{amount: 5, category: 'Payment', id: 'NEW_REDEMPTION_1'}, {id: 'a'}]);
  expect(reduce(before, redeem())).toBe(before);
  expect(reduce(before, redeem(0))).toBe(before);
});
