/*
 * Checks the texts and addresses behind the transaction sheet without rendering it. Transactions
 * come from a factory, and each case overrides just the fields it is about.
 */
import {subMinutes} from 'date-fns/subMinutes';
import {TransactionTypeId} from '#/constants/transactions';
import {TransactionFactory} from '#/mocks/factories/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import {merchantContacts} from './merchantContacts';
import {describeState, getTransactionDate} from './transactionTexts';

test('merchants can only be reached through real web, mail and telephone addresses', () => {
  // The number keeps its leading plus and all its digits, including the 9 of the extension. In the
  // mail address the question mark is encoded, so what follows stays part of the address and
  // doesn't become a bcc field.
  expect(
    merchantContacts({
      helpEmail: 'help+card@shop.example?bcc=x',
      helpPhoneNumber: '+1 (555) 010-0199;ext=9',
      helpWebsite: 'HTTPS://shop.example',
      subscriptionCancellationUrl: 'javascript:alert(1)',
    }),
  ).toEqual({
    cancellation: undefined,
    email: 'mailto:help%2Bcard@shop.example%3Fbcc%3Dx',
    phone: 'tel:+155501001999',
    website: 'HTTPS://shop.example',
  });
  // Unusable input gives an empty string in some fields and undefined in others, so the check is
  // for truthiness.
  const empty = merchantContacts({helpEmail: ' ', helpPhoneNumber: 'none', helpWebsite: ''});
  expect(Object.values(empty).some(Boolean)).toBe(false);
});

const {PURCHASE, RETURN, TOVRA_DEBIT} = TransactionTypeId;

// The cases fix the order of precedence: pending comes before disputed, and a return or a debit
// before pending. The debit has a body but no header, hence undefined.
test.each<[Partial<Transaction>, string | undefined]>([
  [{isDispute: true, isPending: true, transactionTypeId: PURCHASE}, 'Pending'],
  [{disputeStatus: 'I', isDispute: true, transactionTypeId: PURCHASE}, 'In dispute'],
  [{disputeStatus: null, isDispute: true, transactionTypeId: PURCHASE}, 'Disputed'],
  [{isPending: true, transactionTypeId: RETURN}, 'Return'],
  [{isPending: true, transactionTypeId: TOVRA_DEBIT}, undefined],
])('the state of %j is headed %s', (fields, header) => {
  expect(describeState({...TransactionFactory.build(), ...fields})?.headerText).toBe(header);
});

test('the date of a transaction reads as a sentence', () => {
  // Months count from 0, so 5 is June and 2 is March. Noon leaves room for the earlier times below
  // to fall on the same day.
  const noon = new Date(2024, 5, 15, 12);
  jest.useFakeTimers({now: noon});
  const dateOf = (fields: Partial<Transaction>) =>
    getTransactionDate({...TransactionFactory.build(), ...fields}, new Date(2024, 5, 15));
  const texts = [
    dateOf({isPending: true, transactionDate: subMinutes(noon, 5)}),
    dateOf({transactionDate: subMinutes(noon, 60)}),
    dateOf({transactionDate: new Date(2023, 2, 5), transactionTypeId: RETURN}),
    dateOf({transactionDate: noon, transactionTypeId: TransactionTypeId.INTEREST}),
  ];
  // Real time is restored before the comparison, so a failing expectation doesn't leave the fake
  // clock running for later tests.
  jest.useRealTimers();
  expect(texts).toEqual(['Purchased 5 minutes ago', 'Posted 1 hour ago', 'Credited on Mar 5, 2023', null]);
});
