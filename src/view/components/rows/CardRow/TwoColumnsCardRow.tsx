/*
 * Puts a two-column layout into a base card row. The props that concern the row are picked out and
 * handed to it, and whatever is left goes to the columns.
 */
import {AlignedView, type TwoColumnsProps} from '#/view/components/layout/AlignedView';
import {BaseCardRow, type CardRowProps} from './BaseCardRow';

export interface CardRowTwoColumnsProps
  extends Pick<
      CardRowProps,
      'backgroundColor' | 'borderColor' | 'loading' | 'onPress' | 'padding' | 'withBorder'
    >,
    TwoColumnsProps {}

/**
 * `testID` marks the row, so the columns do not get it.
 */
export const TwoColumnsCardRow = ({
  backgroundColor,
  borderColor,
  loading,
  onPress,
  padding,
  testID,
  withBorder,
  ...columns
}: CardRowTwoColumnsProps) => (
  <BaseCardRow {...{backgroundColor, borderColor, loading, onPress, padding, testID, withBorder}}>
    <AlignedView.TwoColumns {...columns} />
  </BaseCardRow>
);
