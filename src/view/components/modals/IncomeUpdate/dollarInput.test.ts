import {formatDollarInput, parseDollarInput} from './dollarInput';

test.each([
  ['50000', '50000', '$50,000'],
  ['$5,0000', '50000', '$50,000'],
  ['52,000.00', '52000', '$52,000'],
  ['about 1,234,567 dollars', '1234567', '$1,234,567'],
  ['$', '', ''],
])('%s is kept as "%s" and shown as "%s"', (typed, kept, shown) => {
  expect(parseDollarInput(typed)).toBe(kept);
  expect(formatDollarInput(kept)).toBe(shown);
});

test('cents that the back-end knows of do not show', () => {
  expect(formatDollarInput('52000.5')).toBe('$52,000');
});

test('cents that are typed do not become dollars', () => {
  const typeIn = (value: string, key: string) =>
    parseDollarInput(formatDollarInput(value) + key, value) ?? '';
  expect(Number([...'52,000.75'].reduce(typeIn, ''))).toBe(52_000);
});
