import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {Platform, StyleSheet, View} from 'react-native';
import {FULL_MONTH_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {RadioGroup} from '#/view/components/buttons/RadioGroup';
import {Text} from '#/view/components/text/Text';
import {type DateRange, getDatesToDisplay, hasNumber, isDayOutsideRange} from './calendarDays';
import {DateCell} from './DateCell';

interface PaymentCalendarProps extends DateRange {
  dueDate: Date | null;
  isDueDateMissed: boolean;
  onChange: (day: Date) => void;
  onEnd: () => void;
  selectedDate: Date;
}

/** The days on which the payment can be made. */
export function PaymentCalendar({
  dueDate,
  isDueDateMissed,
  maximumDate,
  minimumDate,
  onChange,
  onEnd,
  selectedDate,
}: PaymentCalendarProps) {
  const range = {maximumDate, minimumDate};
  return (
    <View style={styles.calendar}>
      <Text align="center" color="gray" size="large" weight="thick">
        {format(minimumDate, FULL_MONTH_FORMAT)}
      </Text>
      <View aria-hidden style={styles.weekdays}>
        {weekdays.map(name => (
          <View key={name} style={styles.weekday}>
            <Text align="center" color="gray" size="large" style={styles.weekdayName} weight="thick">
              {name}
            </Text>
          </View>
        ))}
      </View>
      <RadioGroup accessibilityLabel={copy.payments.chooseDate} columns={weekdays.length} isFinal>
        {getDatesToDisplay(range).map(week => (
          <View key={week[0]!.getTime()} style={styles.week}>
            {week.map(day => {
              const isDueDate = dueDate !== null && isSameDay(day, dueDate);
              return (
                <DateCell
                  day={day}
                  disabled={isDayOutsideRange(day, range)}
                  hasNumber={hasNumber(day, range)}
                  isDueDate={isDueDate}
                  key={day.getTime()}
                  onChoose={() => onChange(day)}
                  onEnd={onEnd}
                  selected={isSameDay(day, selectedDate)}
                  showOverdueColor={isDueDate && isDueDateMissed}
                />
              );
            })}
          </View>
        ))}
      </RadioGroup>
    </View>
  );
}

const weekdays = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

const styles = StyleSheet.create({
  calendar: {paddingVertical: 24},
  week: {flexDirection: 'row'},
  weekday: {flex: 1},
  /** Seven have to fit side by side, also when the member's texts are large. */
  weekdayName: Platform.OS === 'web' ? {fontSize: 'min(20px, 5.5vw)' as unknown as number} : {},
  weekdays: {flexDirection: 'row', marginTop: 16},
});
