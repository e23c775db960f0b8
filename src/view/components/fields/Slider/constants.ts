import type {ColorName} from '#/view/styles/theme';

export const DEFAULT_COLOR: ColorName = 'blue';
/** Share of the range within which the value sticks to an end or a pivot. */
export const SNAP_TOLERANCE = 0.05;
/** From this percentage on a pivot's dot moves to the left, or the track's end would cut it off. */
export const MAX_PIVOT_TOLERANCE = 80;
export const PIVOT_DOT_SIZE = 6;
export const SEGMENT_HEIGHT = 12;
export const THUMB_SIZE = 26;
/** Height that fingers get; what is drawn is lower. */
export const TOUCH_HEIGHT = 44;
