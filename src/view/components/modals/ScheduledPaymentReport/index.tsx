/*
 * Puts the details of a payment into a sheet and renders nothing while there is no payment, so the
 * details component can count on having one. Both callbacks are passed on unchanged.
 */
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {ScheduledPaymentDetails} from './ScheduledPaymentDetails';

interface ScheduledPaymentReportProps {
  onClickCancelPayment: () => void;
  onSubmit: () => void;
  scheduledPayment?: ScheduledPayment | null;
}

/** The sheet about one payment to come. */
export const ScheduledPaymentReport = ({scheduledPayment, ...actions}: ScheduledPaymentReportProps) =>
  scheduledPayment ? (
    <ModalSheet>
      <ScheduledPaymentDetails {...actions} scheduledPayment={scheduledPayment} />
    </ModalSheet>
  ) : null;
