import {formatVerificationCode, parseVerificationCode} from './verificationCode';

test.each([
  ['', ''],
  ['123', '123'],
  ['1234', '123-4'],
  ['123456', '123-456'],
])('the code %j shows as %j', (code, shown) => {
  expect(formatVerificationCode(code)).toBe(shown);
});

test.each([
  ['a pasted code with its hyphen', '123-456', '', '123456'],
  ['a letter', '123-4a', '1234', '1234'],
  ['a seventh digit', '123-4567', '123456', '123456'],
  ['a cleared field', '', '123456', ''],
])('%s', (_, entered, previous, kept) => {
  expect(parseVerificationCode(entered, previous)).toBe(kept);
});
