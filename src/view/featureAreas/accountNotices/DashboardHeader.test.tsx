import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {CardStatusCode} from '#/constants/card';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {DashboardHeader} from './DashboardHeader';

async function showHeader(card: object) {
  const store = createStore(rootReducer, stateAfter({GET_CARD_SUCCEEDED: card}));
  await render(
    <Provider store={store}>
      <PortalProvider>
        <DashboardHeader loading={false} />
      </PortalProvider>
    </Provider>,
  );
  return (action: object) => act(async () => void store.dispatch(action as AppAction));
}

test.each([
  [180, 1],
  [181, 0],
])('%i days past due, a press on the suspended card opens %i sheets', async (delinquentTotalDays, sheets) => {
  await showHeader({delinquentTotalDays, isOverdue: true, status: CardStatusCode.INACTIVE});
  await act(async () => press(screen.getByText(copy.suspendedCardNotification)));
  expect(screen.queryAllByText(copy.cardSuspendedNotification.header)).toHaveLength(sheets);
});

test('a closed account is told so alone, and the status behind it is recorded once for its amounts', async () => {
  const record = jest.spyOn(analyticsEvents.WIDGET_VIEWED, 'record').mockImplementation();
  const dispatch = await showHeader({status: CardStatusCode.CLOSED});
  expect(screen.getByText(copy.closedAccount.trim(), {exact: false})).toBeTruthy();
  expect(screen.queryByTestId('header-notification-card')).toBeNull();
  expect(record).toHaveBeenCalledTimes(1);

  const offers = {settlementOfferAmount: '10', shouldShowSettlementOffers: false};
  await dispatch({type: 'GET_SETTLEMENT_OFFERS_SUCCEEDED', payload: offers});
  expect(record).toHaveBeenCalledTimes(1);
  await dispatch({type: 'GET_SETTLEMENT_OFFERS_SUCCEEDED', payload: {...offers, totalAmountOwed: '20'}});
  expect(record).toHaveBeenCalledTimes(2);
});
