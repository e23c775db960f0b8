import {BASE_SPACING_UNIT} from '#/view/styles/theme';

/** One to four numbers in spacing units, read like the sides of a style rule: top, right, bottom, left. */
export type SpacingList = readonly number[];

export const padding = {default: [3, 1.5], small: [1.5, 1.5]} as const satisfies Record<string, SpacingList>;
export const margin = {default: [0, 1.75], base16: [0, 2]} as const satisfies Record<string, SpacingList>;

export const spacingArrayToPxString = (list: SpacingList) =>
  list.map(units => `${units * BASE_SPACING_UNIT}px`).join(' ');
