import {addDays} from 'date-fns/addDays';
import {Provider} from 'react-redux';
import * as payments from '#/api/payments';
import * as paymentsService from '#/api/paymentsService';
import {copy} from '#/copy/copy';
import {createStoreFn} from '#/reducers/store';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {UpcomingPaymentsCard} from './UpcomingPaymentsCard';

jest.mock('#/api/payments');
jest.mock('#/api/paymentsService');

const inFiveDays = addDays(new Date(), 5).toISOString();
const payment = {
  amount: 100,
  autoPay: false,
  canBeCancelledUntil: inFiveDays,
  paymentDatetime: inFiveDays,
  paymentId: 7,
};
const {areYouSureCancel, cancel, cancelCTA, paymentScheduled} = copy.scheduledPaymentDetails;

const listed = (...scheduledPayments: object[]) => ({scheduledPayments}) as never;

beforeEach(() => {
  jest.mocked(payments.getScheduledPayments).mockResolvedValue(listed(payment));
  jest.mocked(paymentsService.getPayments).mockResolvedValue({hasMore: false, payments: []});
});

/** The card with one payment, whose sheet is open. */
async function openPayment(scheduledPayment: object = payment) {
  const store = createStoreFn();
  const receive = (answer: object) =>
    act(async () => void store.dispatch({type: 'GET_SCHEDULED_PAYMENTS_SUCCEEDED', payload: answer}));
  await render(
    <Provider store={store}>
      <PortalProvider>
        <UpcomingPaymentsCard loading={false} />
      </PortalProvider>
    </Provider>,
  );
  await receive(listed(scheduledPayment));
  await pressText('-$100.00');
  return receive;
}

const pressText = (text: string) => act(async () => press(screen.getByText(text)));
const goBack = () => act(async () => press(screen.getByRole('button', {name: 'Back'})));

test('a failed cancellation says so until the member looks again, and a success closes the sheets', async () => {
  let fail = () => {};
  jest.mocked(payments.cancelScheduledPayment).mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        fail = reject;
      }),
  );
  const receive = await openPayment();
  await pressText(cancel);
  await readSheet();
  await pressText(cancelCTA);
  expect(screen.queryByText(cancelCTA)).toBeNull();
  expect(screen.getByText(areYouSureCancel)).toBeTruthy();

  await act(async () => fail());
  expect(screen.getByText(copy.genericError)).toBeTruthy();
  await goBack();
  await pressText(cancel);
  expect(screen.queryByText(copy.genericError)).toBeNull();

  await readSheet();
  await pressText(cancelCTA);
  expect(screen.queryByText(areYouSureCancel)).toBeNull();
  expect(screen.queryByText('-$100.00')).toBeNull();

  // The card was empty meanwhile; the next payment comes without the sheets of the last.
  await receive(listed({...payment, paymentId: 8}));
  expect(screen.getByText('-$100.00')).toBeTruthy();
  expect(screen.queryByText(areYouSureCancel)).toBeNull();
  expect(screen.queryByText(paymentScheduled)).toBeNull();
});

test('a cancellation whose answer got lost counts once the payment is gone from the lists', async () => {
  jest.mocked(payments.cancelScheduledPayment).mockRejectedValueOnce({status: 0});
  jest.mocked(payments.getScheduledPayments).mockResolvedValue(listed());
  await openPayment();
  await pressText(cancel);
  await readSheet();
  await pressText(cancelCTA);
  expect(screen.queryByText(areYouSureCancel)).toBeNull();
  expect(screen.queryByText('-$100.00')).toBeNull();
});

test('a payment that may stand in the rest of a long list does not count as canceled', async () => {
  jest.mocked(payments.cancelScheduledPayment).mockRejectedValueOnce({status: 0});
  jest.mocked(payments.getScheduledPayments).mockResolvedValue(listed());
  jest.mocked(paymentsService.getPayments).mockResolvedValue({hasMore: true, payments: []});
  await openPayment({...payment, paymentId: 'a1b2c3'});
  await pressText(cancel);
  await readSheet();
  await pressText(cancelCTA);
  expect(screen.getByText(copy.genericError)).toBeTruthy();
});

test('a payment under way cannot be canceled', async () => {
  await openPayment({...payment, canBeCancelledUntil: addDays(new Date(), -1).toISOString()});
  expect(screen.getByText(paymentScheduled)).toBeTruthy();
  expect(screen.queryByText(cancel)).toBeNull();
});
