import {getLineHeight, getTextOpacity} from './textStyle';

test.each([
  [-0.5, 0],
  [0, 0],
  [1.7, 1],
  [undefined, 1],
])('opacity %p becomes %p', (given, drawn) => expect(getTextOpacity(given)).toBe(drawn));

test('a line height of 0 is one, an absent one comes from the size', () => {
  expect(getLineHeight({lineHeight: 0, size: 'large'})).toBe('0px');
  expect(getLineHeight({size: 'large'})).toBe('28px');
});
