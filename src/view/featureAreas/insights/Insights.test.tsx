import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {copy, fatalErrorText} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {Insights} from './Insights';
import {monthsFrom} from './months/monthsFrom';

const thisMonth = monthsFrom(new Date(), 0);
const lastMonth = monthsFrom(thisMonth, -1);
const valuesOf = (month: Date) => ({month: month.getMonth() + 1, year: month.getFullYear()});

const answerOf = (month: Date, merchantName: string): AppAction => ({
  type: 'GET_INSIGHTS_SUCCEEDED',
  payload: {
    categories: [],
    merchants: [{amount: 12.5, icon: 'ic_bag', merchantName, percentOfTotal: 100}],
    subscriptions: {hasSubscriptionsOnTovra: false, subscriptions: [], total: 0},
    timeBasedSummaries: {average: 12.5, summaries: [{amount: 12.5, date: month}]},
  },
  requestValues: valuesOf(month),
});

async function open() {
  const store = legacy_createStore(rootReducer);
  store.dispatch(answerOf(thisMonth, 'Corner Shop'));
  await render(
    <Provider store={store}>
      <PortalProvider>
        <Insights />
      </PortalProvider>
    </Provider>,
  );
  return (action: AppAction) => act(async () => void store.dispatch(action));
}
const pressOn = (element: Parameters<typeof press>[0]) => act(async () => press(element));

test('while the next month is on its way, nothing of another one shows', async () => {
  const receive = await open();
  await pressOn(screen.getByLabelText(copy.insights.previousMonth));
  expect(screen.queryByText('Corner Shop')).toBeNull();
  expect(screen.queryByText('$12.50')).toBeNull();

  await receive(answerOf(thisMonth, 'Corner Shop'));
  expect(screen.queryByText('Corner Shop')).toBeNull();
  await receive(answerOf(lastMonth, 'Harbor Market'));
  expect(screen.queryByText('Harbor Market')).toBeTruthy();
});

test('a month that fails says so, only while it is the selected one, and leaves the way to others', async () => {
  const receive = await open();
  const failureOf = (month: Date): AppAction => ({
    type: 'GET_INSIGHTS_FAILED',
    payload: {},
    requestValues: valuesOf(month),
  });
  await receive(failureOf(lastMonth));
  expect(screen.queryByText('Corner Shop')).toBeTruthy();

  jest.spyOn(console, 'error').mockImplementation();
  await pressOn(screen.getByLabelText(copy.insights.previousMonth));
  await receive(failureOf(lastMonth));
  expect(screen.queryByText(fatalErrorText)).toBeTruthy();

  await pressOn(screen.getByLabelText(copy.insights.nextMonth));
  expect(screen.queryByText(fatalErrorText)).toBeNull();
  await receive(answerOf(thisMonth, 'Corner Shop'));
  expect(screen.queryByText('Corner Shop')).toBeTruthy();
});

test('details that could not be read are no month without purchases', async () => {
  const receive = await open();
  await pressOn(screen.getByText('Corner Shop'));
  expect(screen.queryByText('Spent at Corner Shop')).toBeTruthy();
  expect(screen.queryByText(copy.total)).toBeNull();

  const requestValues = {...valuesOf(thisMonth), categoryName: '', merchantName: 'Corner Shop'};
  await receive({type: 'GET_INSIGHTS_DETAILS_FAILED', payload: {}, requestValues});
  expect(screen.queryByText(copy.genericError)).toBeTruthy();
  expect(screen.queryByText('$0.00')).toBeNull();
});
