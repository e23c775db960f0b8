import {format} from 'date-fns/format';
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface DateCellProps {
  day: Date;
  disabled: boolean;
  hasNumber: boolean;
  isDueDate: boolean;
  onChoose: () => void;
  onEnd: () => void;
  selected: boolean;
  /** The due date was missed. */
  showOverdueColor: boolean;
}

/** One day of the calendar. It is chosen as the finger comes down, and the calendar closes as it lifts. */
export function DateCell({
  day,
  disabled,
  hasNumber,
  isDueDate,
  onChoose,
  onEnd,
  selected,
  showOverdueColor,
}: DateCellProps) {
  if (!hasNumber) return <View style={styles.cell} />;
  return (
    <Touchable
      accessibilityLabel={`${format(day, 'EEEE, MMMM d')}${isDueDate ? `, ${copy.paymentDatePicker.dueDate}` : ''}`}
      accessibilityState={{checked: selected, disabled}}
      disabled={disabled}
      hoverColor="lightestGray2"
      onPress={() => {
        // Screen readers press without a finger that comes down first.
        if (!selected) onChoose();
        onEnd();
      }}
      onPressIn={onChoose}
      role="radio"
      style={styles.cell}
    >
      <View style={[styles.ring, selected && styles.selected]}>
        <View style={[styles.disc, isDueDate && styles.dueDate, showOverdueColor && styles.missed]} />
        <Text align="center" color={colorOf({disabled, isDueDate})} weight={isDueDate ? 'thick' : 'regular'}>
          {format(day, 'd')}
        </Text>
      </View>
    </Touchable>
  );
}

const colorOf = ({disabled, isDueDate}: {disabled: boolean; isDueDate: boolean}) => {
  if (isDueDate) return 'white';
  return disabled ? 'lightGrayDF' : 'gray';
};

const RING_SIZE = 38;

const styles = StyleSheet.create({
  cell: {alignItems: 'center', borderRadius: 8, flex: 1, height: 48, justifyContent: 'center'},
  disc: {...StyleSheet.absoluteFill, borderRadius: RING_SIZE / 2},
  dueDate: {backgroundColor: theme.colors.green},
  missed: {backgroundColor: theme.colors.firePink, opacity: 0.5},
  ring: {
    alignItems: 'center',
    aspectRatio: 1,
    borderRadius: RING_SIZE / 2,
    justifyContent: 'center',
    maxWidth: RING_SIZE,
    width: '100%',
  },
  selected: {boxShadow: `inset 0 0 0 2px ${theme.colors.blue}, inset 0 0 0 4px ${theme.colors.white}`},
});
