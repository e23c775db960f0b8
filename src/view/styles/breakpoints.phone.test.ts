import {Dimensions} from 'react-native';
import breakpoints from './breakpoints';

test.each([
  [767, '', 'rules'],
  [768, '', ''],
  [769, 'rules', ''],
])('a window of %i pixels is wide: %p, narrow: %p', (width, wide, narrow) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({fontScale: 1, height: 800, scale: 1, width});
  expect(breakpoints.min('tablet', 'rules')).toBe(wide);
  expect(breakpoints.max('tablet', 'rules')).toBe(narrow);
  expect(breakpoints.max('unknown' as never, 'rules')).toBe('');
});
