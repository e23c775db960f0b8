import {Dimensions} from 'react-native';
import breakpoints from './breakpoints';

test.each([
  [767, false, true],
  [768, false, false],
  [769, true, false],
])('a window of %i pixels is wide: %p, narrow: %p', (width, wide, narrow) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({fontScale: 1, height: 800, scale: 1, width});
  expect(breakpoints.min('tablet')).toBe(wide);
  expect(breakpoints.max('tablet')).toBe(narrow);
});
