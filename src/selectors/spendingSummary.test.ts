import {TransactionTypeId} from '#/constants/transactions';
import {ProcessorPaymentResponseFactory} from '#/mocks/factories/processorPayments';
import {TransactionResponseFactory} from '#/mocks/factories/transactions';
import {stateAfter} from '#/testing/stateAfter';
import {
  chargesThisMonthSelector,
  creditsThisMonthSelector,
  pendingAvailableCreditSelector,
} from './spendingSummary';

const {BANK_TO_CARD_TRANSFER_PAYMENT, INTEREST, PROVISIONAL_DEBIT_REPRESENTMENT, PURCHASE, REFUND} =
  TransactionTypeId;

test.each([
  {
    what: 'charges without interest, before and after credits that the closed balance takes up',
    transactions: [
      ['-80', PURCHASE],
      ['-3', INTEREST],
      ['30', REFUND],
    ],
    payments: [{amount: '60', status: 'P'}],
    credits: 90,
    charges: 80,
  },
  {
    what: 'credits beyond the closed balance lower the charges, below 0 too',
    transactions: [['-20', PURCHASE]],
    payments: [{amount: '130', status: 'I'}],
    credits: 130,
    charges: -10,
  },
  {
    what: 'payments are counted once, and not when canceled or failed',
    transactions: [['60', BANK_TO_CARD_TRANSFER_PAYMENT]],
    payments: [
      {amount: '60', status: 'P'},
      {amount: '7', status: 'C'},
      {amount: '8', status: 'F'},
      {amount: '9', status: 'B'},
    ],
    credits: 69,
    charges: 0,
  },
  {
    what: 'a credit taken back counts as a credit below 0',
    transactions: [['-5', PROVISIONAL_DEBIT_REPRESENTMENT]],
    payments: [],
    credits: -5,
    charges: 5,
  },
])('$what', ({transactions, payments, credits, charges}) => {
  const state = stateAfter({
    GET_PAST_PAYMENTS_SUCCEEDED: ProcessorPaymentResponseFactory.build(
      ...payments.map(payment => ({...payment, date: '2024-04-01T12:00:00Z'})),
      {amount: '500', date: '2024-03-01T12:00:00Z'},
    ),
    GET_STATEMENT_SUCCEEDED: {
      statements: [
        {statementDate: '2024-04-26'},
        {statementBalance: -100, statementDate: '2024-03-26', statementDateFrom: '2024-02-26'},
      ],
    },
    GET_TRANSACTIONS_SUCCEEDED: {
      transactions: transactions.map(([amount, transactionTypeId], index) => ({
        ...TransactionResponseFactory.build(),
        amount,
        businessDate: '2024-04-01',
        id: `T${index}`,
        transactionTypeId,
      })),
    },
  });
  expect(creditsThisMonthSelector(state)).toBe(credits);
  expect(chargesThisMonthSelector(state)).toBe(charges);
});

test.each([
  {allocatedCreditLimit: 1000, availableCreditLimit: 500, pending: 100},
  {allocatedCreditLimit: 1000, availableCreditLimit: 700, pending: 0},
  {allocatedCreditLimit: null, availableCreditLimit: 500, pending: 0},
])(
  'with $availableCreditLimit of $allocatedCreditLimit available and 400 owed, $pending is pending',
  example => {
    const {pending, ...card} = example;
    const state = stateAfter({GET_CARD_SUCCEEDED: {...card, ledgerBalance: -400}});
    expect(pendingAvailableCreditSelector(state)).toBe(pending);
  },
);
