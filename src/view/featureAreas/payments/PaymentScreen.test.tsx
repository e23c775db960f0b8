import {Provider} from 'react-redux';
import * as payments from '#/api/payments';
import * as paymentsService from '#/api/paymentsService';
import {renewToday} from '#/constants/dates';
import {copy} from '#/copy/copy';
import {badPaymentSource, PaymentSourceFactory} from '#/mocks/fixtures/paymentSources';
import {createStoreFn} from '#/reducers/store';
import {act, press, render, screen, type} from '#/testing';
import {PortalOutlet, PortalProvider} from '#/view/components/atoms/Portal';
import {PaymentScheduler} from './PaymentScheduler';

jest.mock('#/api/payments');
jest.mock('#/api/paymentsService');

const maxPaymentDate = '2025-07-20T12:00:00Z';
let receiveCard: (card: object) => Promise<void>;

/** The page of a member who owes 100 dollars, two minutes before payments of today stop posting today. */
beforeEach(async () => {
  jest.useFakeTimers({now: new Date('2025-07-01T23:57:00Z')});
  renewToday();
  jest.mocked(payments.getScheduledPayments).mockResolvedValue({scheduledPayments: []});
  jest.mocked(paymentsService.getPayments).mockResolvedValue({hasMore: false, payments: []});
  const store = createStoreFn();
  receiveCard = card =>
    act(async () => void store.dispatch({type: 'GET_CARD_SUCCEEDED', payload: {maxPaymentDate, ...card}}));
  await receiveCard({maxPaymentAmount: 100});
  store.dispatch({
    type: 'GET_PAYMENT_SOURCES_SUCCEEDED',
    payload: {paymentSources: [PaymentSourceFactory.build({nickname: 'Everyday money'}), badPaymentSource]},
  });
  await render(
    <Provider store={store}>
      <PortalProvider>
        <PaymentScheduler />
        <PortalOutlet />
      </PortalProvider>
    </Provider>,
  );
});

const pressText = (text: string) => act(async () => press(screen.getByText(text)));
const enter = (amount: string) => act(async () => type(screen.getByTestId('CustomAmountInput'), amount));
const shownAmount = () => {
  const {props, value} = screen.getByTestId('CustomAmountInput') as unknown as HTMLInputElement & {
    props?: {value: string};
  };
  return props?.value ?? value;
};

test('new figures reach the form until the member has entered their own', async () => {
  await receiveCard({maxPaymentAmount: 80});
  expect(shownAmount()).toBe('80');
  await enter('50');
  await receiveCard({maxPaymentAmount: 70});
  expect(shownAmount()).toBe('50');
});

test('a payment of nothing can not be made', async () => {
  await enter('');
  await pressText(copy.next);
  expect(screen.queryByText(copy.payments.chooseDate)).toBeNull();
});

test('the day moves on when the time for today runs out before the eyes of the member', async () => {
  await pressText(copy.next);
  await pressText(copy.payments.chooseDate);
  expect(screen.queryByText(copy.paymentDatePicker.cannotPayToday)).toBeNull();
  await act(async () => jest.advanceTimersByTime(121_000));
  expect(screen.getByText(copy.paymentDatePicker.cannotPayToday)).toBeTruthy();
  // The row of the page and the sheet over it.
  expect(screen.getAllByText('Jul 2')).toHaveLength(2);
});

test('an account that the bank has refused says why', async () => {
  await pressText(copy.next);
  await pressText('Everyday money');
  await pressText('Bad account');
  expect(screen.getByText(copy.invalidPaymentSource.deleteAccountHeader)).toBeTruthy();
});

test('a payment shows its details once it is made, and the form is ready for the next', async () => {
  jest.mocked(payments.sendScheduledPayment).mockImplementation(async ({amount, date, paymentSourceId}) => ({
    amount,
    autoPay: false,
    canBeCancelledUntil: date,
    paymentDatetime: date,
    paymentId: 7,
    paymentSourceId,
  }));
  await enter('40.5');
  await pressText(copy.next);
  await pressText(copy.next);
  expect(screen.getByText('From Everyday money')).toBeTruthy();
  await pressText('Confirm $40.50 payment');
  await act(async () => jest.advanceTimersByTime(1));
  expect(screen.getByText(copy.scheduledPaymentDetails.paymentScheduled)).toBeTruthy();
  expect(screen.getByText('$40.50')).toBeTruthy();
  expect(screen.queryByText(copy.termsAndConditions)).toBeNull();
  expect(shownAmount()).toBe('100');
});
