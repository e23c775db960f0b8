import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import type {ReactNode} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {now} from '#/constants/dates';
import {copy} from '#/copy/copy';
import {isCardSuspendedSelector, isOverdueSelector, maxPaymentDateSelector} from '#/selectors/card';
import {closedStatementPaymentDueDateSelector} from '#/selectors/statements';
import {ModalBody, ModalRow, ModalSheet, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {SmallThickText} from '#/view/components/text/SmallThickText';
import {Text, type TextProps} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {isDueDateMissed, lastPaymentDay} from './calendarDays';
import {PaymentCalendar} from './PaymentCalendar';

interface PaymentDatePickerProps {
  cancelAction: () => void;
  minimumDate: Date;
  onSelectDate: (day: Date) => void;
  selectedDate: Date;
}

/** The sheet on which the member chooses the day of the payment. */
export function PaymentDatePicker({
  cancelAction,
  minimumDate,
  onSelectDate,
  selectedDate,
}: PaymentDatePickerProps) {
  const dueDate = useAppSelector(closedStatementPaymentDueDateSelector);
  const maxPaymentDate = useAppSelector(maxPaymentDateSelector);
  const isOverdue = useAppSelector(isOverdueSelector) === true;
  const isCardSuspended = useAppSelector(isCardSuspendedSelector);
  const isMissed = isDueDateMissed({dueDate, isOverdue, minimumDate});
  const dueDateText = dueDate ? format(dueDate, MONTH_DAY_FORMAT) : '';

  const selectDate = (dateSelected: Date) => {
    const choice = {dateSelected, dueDate};
    analyticsEvents.ON_PRESS.record({
      ...choice,
      location: 'payment-date-picker-modal',
      trigger: 'date-changed',
    });
    onSelectDate(dateSelected);
    analyticsEvents.PAYMENT_DATE_SELECTED.record(choice);
  };
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>
            {dueDate ? copy.paymentDatePicker.dueDate : copy.paymentDatePicker.noPaymentDue}
          </ModalTitle>
          {dueDate && <Day color={isMissed ? 'firePink' : 'green'}>{dueDateText}</Day>}
        </ModalRow>
        <ModalRow thin>
          <ModalTitle>{copy.paymentDatePicker.payingOn}</ModalTitle>
          <Day color="blue">{format(selectedDate, MONTH_DAY_FORMAT)}</Day>
        </ModalRow>
        {maxPaymentDate && (
          <PaymentCalendar
            dueDate={dueDate}
            isDueDateMissed={isMissed}
            maximumDate={lastPaymentDay(maxPaymentDate)}
            minimumDate={minimumDate}
            onChange={selectDate}
            onEnd={cancelAction}
            selectedDate={selectedDate}
          />
        )}
        {!isSameDay(minimumDate, now()) && <Notice>{copy.paymentDatePicker.cannotPayToday}</Notice>}
        {isCardSuspended && (
          <Notice>{copy.paymentDatePicker.suspendedCardPurchaseDisclaimer(dueDateText)}</Notice>
        )}
      </ModalBody>
    </ModalSheet>
  );
}

/** Stands beside a title, in its size. */
const Day = (props: Pick<TextProps, 'children' | 'color'>) => (
  <Text {...props} lineHeight={24} size="large" weight="thick" />
);

const Notice = ({children}: {children: ReactNode}) => (
  <ModalRow borderBottomWidth="0px" style={{paddingTop: 0}} thin>
    <SmallThickText>{children}</SmallThickText>
  </ModalRow>
);
