import {BASE_SPACING_UNIT} from '#/view/styles/theme';

/** One to four numbers in spacing units, read like the sides of a style rule: top, right, bottom, left. */
export type SpacingList = readonly number[];

export const padding = {default: [3, 1.5], small: [1.5, 1.5]} as const satisfies Record<string, SpacingList>;
export const margin = {default: [0, 1.75], base16: [0, 2]} as const satisfies Record<string, SpacingList>;

/** The list as the four sides of a margin or a padding, in pixels. */
export function spacingStyle(
  kind: 'margin' | 'padding',
  [top = 0, right = top, bottom = top, left = right]: SpacingList,
) {
  return {
    [`${kind}Top`]: top * BASE_SPACING_UNIT,
    [`${kind}Right`]: right * BASE_SPACING_UNIT,
    [`${kind}Bottom`]: bottom * BASE_SPACING_UNIT,
    [`${kind}Left`]: left * BASE_SPACING_UNIT,
  };
}
