/*
 * Gathers the card row, its variants and its spacing presets under one name.
 */
import {BaseCardRow} from './BaseCardRow';
import {ExpandableCardRow} from './ExpandableCardRow';
import {margin, padding} from './spacing';
import {TwoColumnsCardRow} from './TwoColumnsCardRow';

export {CardRowBackgroundColor, type CardRowProps} from './BaseCardRow';
export {HeaderLabelText, LabelText} from './labels';
export type {CardRowTwoColumnsProps} from './TwoColumnsCardRow';

/**
 * `Object.assign` writes to its first argument, so `CardRow` and `BaseCardRow` are the same
 * function.
 */
export const CardRow = Object.assign(BaseCardRow, {
  Expandable: ExpandableCardRow,
  TwoColumns: TwoColumnsCardRow,
  margin,
  padding,
});

export default CardRow;
