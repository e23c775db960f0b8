/*
 * Runs the address rules over a table of values, then times them on one very long line. Messages
 * are written out here, so a change in the copy shows up too.
 */
import {type AddressValues, validateAddress} from './validateAddress';

const address = {address1: '123 Pine Blvd', address2: '', city: 'Dayton', stateCode: 'OH', zipCode: '45402'};

const poBox = 'May not be a PO Box';
const characters = 'Address cannot include special characters';
const zipCode = 'Zip code must be 5 digits';

// Each row names a field, the error expected or undefined, and then the values that must all give
// it.
test.each<[keyof AddressValues, error: string | undefined, ...values: string[]]>([
  ['address1', undefined, address.address1, '5 Long-Name Rd', '12 Postgate Way'],
  ['address1', 'Address required', '', '  '],
  ['address1', characters, "7 O'Hara Ln", '12 Peñón Way', '5 Main St, Rear', '1/2 Elm'],
  [
    'address1',
    poBox,
    'PO Box 12',
    'P.O. Box',
    'Post Office Box 3',
    'pob 7',
    'PO 45',
    'Postal code',
    'Lockbox 9',
  ],
  ['address2', undefined, '', 'Apt 4'],
  ['address2', characters, 'Apt. 4'],
  ['address2', poBox, 'p.o.box 4', 'Rear\nleft'],
  ['city', undefined, "Coeur d'Alene", 'Cañon City'],
  ['city', 'City required', '', ' '],
  ['stateCode', 'State required', ''],
  ['zipCode', zipCode, '4540', '454021', '4540x', '45402\n'],
  ['zipCode', 'Zip code required', ''],
])('%s: %s', (field, error, ...values) => {
  // Only one field of a valid address is replaced, so an error at another field fails the row as
  // well.
  const errors = values.map(value => validateAddress({...address, [field]: value}));
  expect(errors).toEqual(values.map(() => (error ? {[field]: error} : {})));
});

test('a very long line is read at once', () => {
  const start = performance.now();
  // 24,000, 6,000 and 9,000 characters that nearly match, to catch a pattern that backtracks too
  // much.
  const line = `${'post office '.repeat(2000)}${'p-.'.repeat(2000)}${'-'.repeat(9000)}`;
  validateAddress({...address, address1: line});
  expect(performance.now() - start).toBeLessThan(1000);
});
