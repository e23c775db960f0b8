import {chunk} from 'es-toolkit/array';
import {range} from 'es-toolkit/math';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {setPaymentUtcDateFromSelectedDay, setSelectedDayFromPaymentDate} from '#/constants/autopayDay';
import {copy} from '#/copy/copy';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {Touchable} from '#/view/components/buttons/Touchable';
import type {FieldComponentProps} from '#/view/components/fields/Form';
import {Tag} from '#/view/components/rows/Tag';
import {Text} from '#/view/components/text/Text';
import theme, {type ColorName} from '#/view/styles/theme';

interface AutopayDatePickerProps extends Pick<FieldComponentProps, 'field'> {
  paymentDate?: Date | null;
  tracking: {entryPoint?: string | null; location: string};
}

/** Every month has these days. A payment on the last of them is just in time. */
const DAYS = range(7, 27);
const DUE_DAY = 26;
const COLUMNS = 5;

export function AutopayDatePicker({field, paymentDate, tracking}: AutopayDatePickerProps) {
  const selectedDay = setSelectedDayFromPaymentDate(paymentDate);
  const choose = (day: number) => {
    const value = setPaymentUtcDateFromSelectedDay(day);
    field.onChange(value);
    analyticsEvents.ON_PRESS.record({...tracking, value});
  };
  return (
    <View style={styles.grid}>
      <RadioGroup accessibilityLabel={copy.autopay.paymentDateTitle} columns={COLUMNS}>
        {chunk(DAYS, COLUMNS).map((week, row) => (
          <View key={week[0]} style={styles.row}>
            {week.map(day => (
              <DayCell
                day={day}
                isSelected={day === selectedDay}
                key={day}
                onPress={() => choose(day)}
                testID={`date_picker_day_${row}_${day}`}
              />
            ))}
          </View>
        ))}
      </RadioGroup>
      <View aria-hidden style={styles.dueDate}>
        <Tag color={selectedDay === DUE_DAY ? 'blue' : 'gray'} text={copy.autopay.dueDate} />
      </View>
    </View>
  );
}

interface DayCellProps {
  day: number;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

function DayCell({day, isSelected, onPress, testID}: DayCellProps) {
  const name = copy.autopay.dayOfMonth(day);
  const ringColor: ColorName = isSelected ? 'blue' : day === DUE_DAY ? 'lightGray' : 'white';
  return (
    <Touchable
      accessibilityLabel={day === DUE_DAY ? `${name}, ${copy.autopay.dueDate}` : name}
      accessibilityState={{checked: isSelected}}
      hoverColor="lightestGray2"
      onPress={onPress}
      role="radio"
      style={styles.cell}
      testID={testID}
    >
      <View style={[styles.ring, {borderColor: theme.colors[ringColor]}]}>
        <Text color={isSelected ? 'blue' : 'gray'} weight="thick">
          {day}
        </Text>
      </View>
    </Touchable>
  );
}

const RING_SIZE = 44;

const styles = StyleSheet.create({
  cell: {alignItems: 'center', borderRadius: 8, flex: 1, height: 60, justifyContent: 'center'},
  /** Hangs under the last day of the grid, and may be wider than that. */
  dueDate: {alignItems: 'center', alignSelf: 'flex-end', minWidth: `${100 / COLUMNS}%`},
  grid: {flex: 1},
  ring: {
    alignItems: 'center',
    borderRadius: RING_SIZE / 2,
    borderWidth: 2,
    height: RING_SIZE,
    justifyContent: 'center',
    width: RING_SIZE,
  },
  row: {flexDirection: 'row'},
});
