import {createElement} from 'react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {AutopayCard} from './AutopayCard';

const noonOf = (day: number) => new Date(2024, 2, day, 12).toISOString();
const WINDOW = {nextPaymentProcessingEnd: noonOf(24), nextPaymentProcessingStart: noonOf(24)};
const account = {id: 7, nickname: 'My savings'};

/** What the card says of settings as the back-end sends them. */
async function readCard(settings: object) {
  const state = stateAfter({
    GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: true, ...settings},
    GET_PAYMENT_SOURCES_SUCCEEDED: {paymentSources: [account]},
  });
  const store = legacy_createStore(() => state);
  await render(createElement(Provider, {store} as never, createElement(AutopayCard)));
  return screen.getByTestId('AutopayCard');
}

test.each([
  [
    'all that is set',
    {
      amountType: 'CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM',
      customAmount: 75,
      paymentSourceId: 7,
      rawInitialDayOfMonthSelection: '2024-03-24T04:00:00.000Z',
      ...WINDOW,
    },
    'Paying $75.00 from My savings every 24th Next payment will be on Mar 24th.',
  ],
  [
    'neither an amount of nothing nor an account that is gone',
    {amountType: 'OTHER', customAmount: 0, paymentSourceId: 8, rawInitialDayOfMonthSelection: noonOf(2)},
    'every 2nd',
  ],
  [
    'both days of a payment far from the business',
    {amountType: 'MINIMUM_PAYMENT', ...WINDOW, nextPaymentProcessingEnd: noonOf(25)},
    'Paying Minimum Payment Because of your timezone, your next payment will be processed between Mar 24th and 25th.',
  ],
  ['that AutoPay is off', {enabled: false}, 'Turn on to schedule recurring payments'],
])('the card tells %s', async (_, settings, expected) => {
  expect(await readCard(settings)).toHaveTextContent(`AutoPay${expected}`, {exact: false});
});
