import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {startOfDay} from 'date-fns/startOfDay';
import {useState} from 'react';
import {analyticsEvents, TrackingLocation} from '#/constants/analyticsEvents';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {getMinPaymentDate} from '#/constants/paymentDates';
import {copy} from '#/copy/copy';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useModal} from '#/view/hooks/useModal';
import {useToday} from '#/view/hooks/useToday';
import {ChoiceRow} from '../ChoiceRow';
import {useEverySecond} from '../useEverySecond';
import {PaymentDatePicker} from './PaymentDatePicker';

interface DatePickerProps {
  projectedPaymentDate: Date;
  setDate: (date: Date) => void;
}

/** The day of the payment; a press opens the calendar. */
export function DatePicker({projectedPaymentDate, setDate}: DatePickerProps) {
  const today = useToday();
  const [minimumDate, setMinimumDate] = useState(getMinPaymentDate);
  const {hideModal, showModal, visible} = useModal();

  /** Moves a date along that the clock has overtaken. */
  const refresh = () => {
    const earliest = getMinPaymentDate();
    if (!isSameDay(earliest, minimumDate)) setMinimumDate(earliest);
    if (projectedPaymentDate < startOfDay(earliest)) setDate(earliest);
  };
  useEverySecond(visible, refresh);

  const open = () => {
    analyticsEvents.ON_PRESS.record({location: TrackingLocation.PAYMENTS_PPR, trigger: 'payment-date'});
    refresh();
    showModal();
  };
  const isToday = isSameDay(projectedPaymentDate, today);
  return (
    <>
      <ChoiceRow
        label={copy.payments.chooseDate}
        onPress={open}
        value={isToday ? copy.today : format(projectedPaymentDate, MONTH_DAY_FORMAT)}
        withBorder
      />
      <Modal closeModal={hideModal} modalName="payment-date-picker" visible={visible}>
        <PaymentDatePicker
          cancelAction={hideModal}
          minimumDate={minimumDate}
          onSelectDate={setDate}
          selectedDate={projectedPaymentDate}
        />
      </Modal>
    </>
  );
}
