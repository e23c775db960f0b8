import {Dimensions} from 'react-native';

export const breakpointMinWidths = {phone: 414, tablet: 768, desktop: 992, giant: 1170} as const;

type BreakpointName = keyof typeof breakpointMinWidths;

const windowWidth = () => Dimensions.get('window').width;

/**
 * Whether the window is wider (`min`) or narrower (`max`) than a breakpoint. Neither holds in a window of exactly
 * that width. The width is read at the call, so styles made at load keep their choice after a resize.
 */
const breakpoints = {
  min: (name: BreakpointName) => windowWidth() > breakpointMinWidths[name],
  max: (name: BreakpointName) => windowWidth() < breakpointMinWidths[name],
};

export default breakpoints;
