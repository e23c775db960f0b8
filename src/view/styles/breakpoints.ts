import {Dimensions} from 'react-native';

export const breakpointMinWidths = {phone: 414, tablet: 768, desktop: 992, giant: 1170} as const;

export type BreakpointName = keyof typeof breakpointMinWidths;

const windowWidth = () => Dimensions.get('window').width;

/**
 * Rules for windows wider (`min`) or narrower (`max`) than a breakpoint. Both leave out a window of exactly
 * that width. The width is read at the call, so a template made at load keeps its choice after a resize.
 */
const breakpoints = {
  min: (name: BreakpointName, rules: string) => (windowWidth() > breakpointMinWidths[name] ? rules : ''),
  max: (name: BreakpointName, rules: string) => (windowWidth() < breakpointMinWidths[name] ? rules : ''),
};

export default breakpoints;
