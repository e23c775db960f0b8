/*
 * Lays out one line of the spending summary: a coloured dot and a label on one side, an amount on
 * the other. It keeps no state and does no arithmetic.
 */
import {StyleSheet, View} from 'react-native';
import {QuestionMarkIcon} from '#/view/components/buttons/QuestionMarkIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import theme, {BASE_SPACING_UNIT, type ColorName} from '#/view/styles/theme';

interface SpendingSummaryLineItemProps {
  /**
   * Finished text: the caller has already settled rounding, sign and the placeholder for an
   * unknown amount.
   */
  amount: string;
  /** The colour that stands for the amount in the bar. */
  dotColor: ColorName;
  label: string;
  loading: boolean;
  /** Opens an explanation of the amount. */
  onPressHint?: () => void;
  testID: string;
}

/**
 * Passing onPressHint is what brings up the question mark; without it neither the icon nor its
 * spacing is rendered.
 */
export const SpendingSummaryLineItem = ({
  amount,
  dotColor,
  label,
  loading,
  onPressHint,
  testID,
}: SpendingSummaryLineItemProps) => (
  <CardRow
    label={
      <>
        <View style={[styles.dot, {backgroundColor: theme.colors[dotColor]}]} />
        <Text color="gray" style={styles.label} weight="thick">
          {label}
        </Text>
        {onPressHint && (
          <Spacing left={0.5}>
            <QuestionMarkIcon onPress={onPressHint} />
          </Spacing>
        )}
      </>
    }
    loading={loading}
    padding={[0.75, 1.5]}
    testID={testID}
    value={<Text weight="thick">{amount}</Text>}
  />
);

/**
 * Half the side as radius makes the dot a circle, so the two have to change together.
 */
const styles = StyleSheet.create({
  dot: {
    borderRadius: BASE_SPACING_UNIT / 2,
    height: BASE_SPACING_UNIT,
    marginRight: BASE_SPACING_UNIT,
    width: BASE_SPACING_UNIT,
  },
  /** Large texts break before they run into the amount. */
  label: {flexShrink: 1},
});
