import {addDays} from 'date-fns/addDays';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PortalOutlet, PortalProvider} from '#/view/components/atoms/Portal';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

const inFiveDays = addDays(new Date(), 5).toISOString();
const payment = {
  amount: 100,
  autoPay: false,
  canBeCancelledUntil: inFiveDays,
  paymentDatetime: inFiveDays,
  paymentId: 7,
};
const {areYouSureCancel, cancel, cancelCTA, paymentScheduled} = copy.scheduledPaymentDetails;

async function askToCancel(scheduledPayment: object = payment) {
  const state = stateAfter({GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: [scheduledPayment]}});
  const store = createStore(rootReducer, state);
  await render(
    <Provider store={store}>
      <PortalProvider>
        <UpcomingPaymentsCard loading={false} />
        <PortalOutlet />
      </PortalProvider>
    </Provider>,
  );
  await act(async () => press(screen.getByText('-$100.00')));
  return (action: object) => act(async () => void store.dispatch(action as AppAction));
}

test('a failed cancellation says so until the member looks again, and a success closes the sheets', async () => {
  const dispatch = await askToCancel();
  await act(async () => press(screen.getByText(cancel)));
  await act(async () => press(screen.getByText(cancelCTA)));
  expect(screen.queryByText(cancelCTA)).toBeNull();
  await act(async () => press(screen.getByRole('button', {name: 'Back'})));
  expect(screen.getByText(areYouSureCancel)).toBeTruthy();

  await dispatch({type: 'CANCEL_PAYMENT_FAILED', payload: {}});
  expect(screen.getByText(copy.genericError)).toBeTruthy();
  await act(async () => press(screen.getByRole('button', {name: 'Back'})));
  await act(async () => press(screen.getByText(cancel)));
  expect(screen.queryByText(copy.genericError)).toBeNull();

  await act(async () => press(screen.getByText(cancelCTA)));
  await dispatch({type: 'CANCEL_PAYMENT_SUCCEEDED', requestValues: {id: 7}});
  expect(screen.queryByText(areYouSureCancel)).toBeNull();
  expect(screen.queryByText('-$100.00')).toBeNull();

  // The card was empty meanwhile; the next payment comes without the sheets of the last.
  await dispatch({type: 'GET_SCHEDULED_PAYMENTS_SUCCEEDED', payload: {scheduledPayments: [payment]}});
  expect(screen.getByText('-$100.00')).toBeTruthy();
  expect(screen.queryByText(areYouSureCancel)).toBeNull();
  expect(screen.queryByText(paymentScheduled)).toBeNull();
});

test('a payment under way cannot be canceled', async () => {
  await askToCancel({...payment, canBeCancelledUntil: addDays(new Date(), -1).toISOString()});
  expect(screen.getByText(paymentScheduled)).toBeTruthy();
  expect(screen.queryByText(cancel)).toBeNull();
});
