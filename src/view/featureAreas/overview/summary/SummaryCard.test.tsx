/*
 * Renders the whole summary card over a store with the app's root reducer, to check what shows
 * when answers are missing, incomplete or failed. Each test names its answers by action type, and
 * showCard adds them to a card that has loaded. The store is returned so that a test can dispatch
 * further answers after the first render.
 */
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {act, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {SummaryCard} from './SummaryCard';

const card = {allocatedCreditLimit: 1000, availableCreditLimit: 700, ledgerBalance: -300};
const transactions = {
  transactions: [{amount: '-10.46', id: 'a', isPending: true, transactionDate: '2024-03-01T12:00:00Z'}],
};

/**
 * The given answers are spread last, so a test can replace the card's answer. It is replaced as a
 * whole and not merged, which is how the second test leaves out the balance and the available
 * credit.
 */
async function showCard(answers: Parameters<typeof stateAfter>[0]) {
  const store = createStore(rootReducer, stateAfter({GET_CARD_SUCCEEDED: card, ...answers}));
  await render(
    <Provider store={store}>
      <SummaryCard loading={false} />
    </Provider>,
  );
  return store;
}

test('pending charges belong to the balance, which does not show without them', async () => {
  await showCard({GET_TRANSACTIONS_FAILED: {}});
  // One stands for the current balance and one for the charges; the available credit comes with
  // the card and is not affected.
  expect(screen.getAllByText(copy.emptyPlaceholder)).toHaveLength(2);
  expect(screen.queryByText('$300.00')).toBeNull();
  expect(screen.queryByTestId('summaryAmountBar')).toBeNull();
});

test('a balance or available credit that the answer lacks is not taken for nothing', async () => {
  await showCard({
    GET_CARD_SUCCEEDED: {allocatedCreditLimit: 1000},
    GET_TRANSACTIONS_SUCCEEDED: transactions,
  });
  // These are the current balance and the available credit. The charges are known from the
  // transactions.
  expect(screen.getAllByText(copy.emptyPlaceholder)).toHaveLength(2);
});

test('a statement that does not say what is left of it shows neither "$0.00" nor a bar', async () => {
  await showCard({
    GET_STATEMENT_SUCCEEDED: {
      statements: [
        {statementDate: '2024-03-26'},
        {statementBalance: -300, statementDate: '2024-02-26', statementDateFrom: '2024-01-26'},
      ],
    },
    GET_TRANSACTIONS_SUCCEEDED: transactions,
  });
  // Only the statement line lacks its amount: the closed statement has a balance of -300 but no
  // remaining balance.
  expect(screen.getAllByText(copy.emptyPlaceholder)).toHaveLength(1);
  expect(screen.queryByTestId('summaryAmountBar')).toBeNull();
});

test('AutoPay is neither on nor off before its settings have come, nor after they have failed', async () => {
  await showCard({GET_TRANSACTIONS_SUCCEEDED: transactions});
  // A ledger balance of -300 and a pending amount of -10.46 are both owed, so they add up and show
  // without the minus.
  expect(screen.getByText('$310.46')).toBeTruthy();
  expect(screen.queryByText(copy.autoPayStatus.off)).toBeNull();
  expect(screen.getByTestId('AutoPayStatus')).toBeTruthy();

  await showCard({GET_AUTOPAY_SETTINGS_FAILED: {}, GET_TRANSACTIONS_SUCCEEDED: transactions});
  expect(screen.queryByText(copy.autoPayStatus.off)).toBeNull();
});

test('the AutoPay row counts as seen once its settings have come, and not when it is switched on later', async () => {
  const record = jest.spyOn(analyticsEvents.AUTOPAY_NOTIFICATION_VIEWED, 'record');
  // Wrapped in act so that React has rendered and run its effects before the records are checked.
  const takeSettings = (store: Awaited<ReturnType<typeof showCard>>, enabled: boolean) =>
    act(async () => store.dispatch({type: 'GET_AUTOPAY_SETTINGS_SUCCEEDED', payload: {enabled}}));

  const resumed = await showCard({});
  expect(record).not.toHaveBeenCalled();
  await takeSettings(resumed, true);
  // The same answer again must not count as a second view.
  await takeSettings(resumed, true);
  expect(record.mock.calls).toEqual([
    [{location: 'dashboard-ap-status', message: copy.autoPayStatus.message.wontRunForNewUser}],
  ]);

  const switchedOn = await showCard({GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: false}});
  await takeSettings(switchedOn, true);
  // The spy is not reset in between, so this one call is still that of the first store: neither
  // the settings that came as off nor the later switch added another.
  expect(record).toHaveBeenCalledTimes(1);
});
