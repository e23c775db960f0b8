import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {Linking} from 'react-native';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {getToday} from '#/constants/dates';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import type {Transaction} from '#/reducers/root/transactions';
import {activeModalSelector} from '#/selectors/modals';
import {act, press, render, screen} from '#/testing';
import {TransactionDispute} from './TransactionDispute';

const {cantDisputePending, doNotRecognize, recognize} = copy.transactionDispute.index;

async function open(ageInDays: number, isPending = false) {
  const store = legacy_createStore(rootReducer);
  const close = jest.fn();
  const transaction = {
    amount: -12.5,
    id: '7',
    isPending,
    transactionDate: subDays(getToday(), ageInDays),
    vendor: 'Corner Shop & Sons',
  } as Transaction;
  await render(
    <Provider store={store}>
      <TransactionDispute cancelAction={close} transaction={transaction} />
    </Provider>,
  );
  return {close, store};
}

test.each([
  {ageInDays: 59, isPending: false, shown: doNotRecognize},
  {ageInDays: 60, isPending: false, shown: /cannot be disputed in-app/},
  {ageInDays: 70, isPending: true, shown: cantDisputePending},
])('$ageInDays days old, pending: $isPending', async ({ageInDays, isPending, shown}) => {
  await open(ageInDays, isPending);
  expect(screen.queryByText(shown)).toBeTruthy();
  expect(screen.queryAllByText(doNotRecognize)).toHaveLength(shown === doNotRecognize ? 1 : 0);
});

test('an unknown purchase leads to the call, which takes the place of this sheet', async () => {
  const {close, store} = await open(1);
  await act(async () => press(screen.getByText(doNotRecognize)));
  expect(activeModalSelector(store.getState())).toBe('transactionDisputeCallTovra');
  expect(close).toHaveBeenCalledTimes(1);
});

test('a known purchase leads to the form on the web, filled in', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open(1);
  await act(async () => press(screen.getByText(recognize)));
  const {searchParams} = new URL(openURL.mock.calls[0]![0]);
  expect(Object.fromEntries(searchParams)).toEqual({
    merchantName: 'Corner Shop & Sons',
    transactionAmount: '12.5',
    transactionDate: format(subDays(getToday(), 1), 'yyyy-MM-dd'),
    transactionId: '7',
  });
});
