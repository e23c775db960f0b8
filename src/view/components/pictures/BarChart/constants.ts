import type {ColorName} from '#/view/styles/theme';

/** Pixels of every track, and so the scale of every bar. */
export const PLOT_AREA_HEIGHT = 100;
export const BAR_WIDTH = 16;
export const TOP_LABEL_MIN_WIDTH = 40;
/** How far above its track a top label begins. */
export const TOP_LABEL_POSITION = 24;
export const DEFAULT_BAR_CHART_COLOR: ColorName = 'blue';
