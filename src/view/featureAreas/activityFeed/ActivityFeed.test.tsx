/*
 * Renders the feed on a real store, with the root reducer and a prepared state, and presses it as
 * a member would. The tests share one starting state, and showFeed hands back a list that fills
 * with the actions dispatched after the first render. No middleware is given to the store, so a
 * request is noted and reduced but gets no answer.
 */
import {subDays} from 'date-fns/subDays';
import {Linking} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {getToday} from '#/constants/dates';
import {rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {press, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {ActivityFeed} from './ActivityFeed';
// Compiled before the tests wait for it.
import './ActivityFeedSheet';

/**
 * A negative count gives a date ahead: daysAgo(-20) is twenty days from today.
 */
const daysAgo = (days: number) => subDays(getToday(), days).toISOString();

/**
 * June's statement date is still to come, so May, ten days old, is the latest statement; April is
 * the one with a document.
 */
const state = stateAfter({
  GET_TRANSACTIONS_SUCCEEDED: {
    transactions: [
      {
        amount: '-18.05',
        id: 'a',
        merchantName: 'Pharmacy',
        transactionDate: daysAgo(3),
        transactionTypeId: '00',
      },
      {amount: '-1.02', id: 'b', transactionDate: daysAgo(4), transactionTypeId: 'FC'},
    ],
  },
  GET_USER_PROFILE_SUCCEEDED: {dateCreated: daysAgo(900)},
  GET_STATEMENT_SUCCEEDED: {
    statements: [
      {displayLabel: 'June', statementDate: daysAgo(-20)},
      {displayLabel: 'May', statementDate: daysAgo(10), statementDateFrom: daysAgo(40)},
      {displayLabel: 'April', statementDate: daysAgo(40), url: 'april.pdf'},
    ],
  },
});

async function showFeed(startState: RootState = state) {
  const actions: AppAction[] = [];
  const store = createStore((current: RootState | undefined, action: AppAction) => {
    actions.push(action);
    return rootReducer(current, action);
  }, startState);
  await render(
    <Provider store={store}>
      <PortalProvider>
        <ActivityFeed loading={false} />
      </PortalProvider>
    </Provider>,
  );
  // Emptied in place, because the reducer goes on pushing into this same array. It drops the
  // store's own first action and whatever mounting dispatched.
  actions.length = 0;
  return actions;
}

test('a filter leaves its own rows, and a row opens its sheet', async () => {
  const record = jest.spyOn(analyticsEvents.ON_PRESS, 'record').mockImplementation();
  await showFeed();
  press(screen.getByText('Charges'));
  expect(screen.queryByText('Pharmacy')).toBeNull();

  press(screen.getByText('Interest'));
  // The sheet's module is loaded on demand, so its text has to be waited for.
  expect(await screen.findByText('Close')).toBeTruthy();
  expect(record.mock.calls).toEqual([
    [{location: 'dashboard', trigger: 'transaction-filter', value: 'feesAndInterest'}],
    [{location: 'dashboard', trigger: 'paymentOrCredit'}],
  ]);
});

test('the last statement is explained, an older one is opened', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await showFeed();
  press(screen.getByText('April Statement'));
  // Only the end of the address is compared, whatever base comes before the file name.
  expect(openURL.mock.calls).toEqual([[expect.stringMatching(/april\.pdf$/)]]);
  expect(screen.queryByText('Close')).toBeNull();

  press(screen.getByText('May Statement'));
  expect(await screen.findByText('May statement balance')).toBeTruthy();
});

test('older activity is asked for with its cash back, from one date on', async () => {
  const actions = await showFeed();
  press(screen.getByText('Show more items'));
  expect(actions.map(({type}) => type)).toEqual([
    'GET_NEXT_TRANSACTIONS_PAGE',
    'GET_NEXT_CASHBACK_TRANSACTIONS_PAGE',
  ]);
  // Both requests must cover the same dates, or older rows could come without their cash back.
  expect(actions[0]!.payload.values).toEqual(actions[1]!.payload.values);
  // The foot waits for the answer.
  expect(screen.queryByText('Show more items')).toBeNull();
});

test('a failure takes the list away, but not the way to try again', async () => {
  // The failure is applied to a state that already holds transactions, as when a later page cannot
  // be read.
  await showFeed(stateAfter({GET_TRANSACTIONS_FAILED: {}}, state));
  expect(screen.getByText('We cannot show your transactions at this time')).toBeTruthy();
  expect(screen.queryByText('Pharmacy')).toBeNull();
  expect(screen.getByText('Show more items')).toBeTruthy();
});
