import {useState} from 'react';
import {ModalName} from '#/constants/modalNames';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useModal} from '#/view/hooks/useModal';
import {ConfirmCancelScheduledPayment} from '../ConfirmCancelScheduledPayment';
import {ScheduledPaymentReport} from './index';

interface ScheduledPaymentSheetsProps {
  /** What `useModal` says of the details. */
  details: Pick<ReturnType<typeof useModal>, 'hideModal' | 'showModal' | 'visible'>;
  payment?: ScheduledPayment | null;
}

/** The details of a payment to come, and from there the question whether to cancel it. */
export function ScheduledPaymentSheets({details, payment}: ScheduledPaymentSheetsProps) {
  const confirmation = useModal();
  // Kept, since the payment leaves the store before the sheet has closed.
  const [idToCancel, setIdToCancel] = useState<ScheduledPayment['paymentId']>();
  return (
    <>
      <Modal
        closeModal={details.hideModal}
        modalName={ModalName.scheduledPaymentDetails}
        visible={details.visible && Boolean(payment)}
      >
        <ScheduledPaymentReport
          onClickCancelPayment={() => {
            setIdToCancel(payment?.paymentId);
            details.hideModal();
            confirmation.showModal();
          }}
          onSubmit={details.hideModal}
          scheduledPayment={payment}
        />
      </Modal>
      <Modal modalName={ModalName.confirmCancelScheduledPayment} visible={confirmation.visible}>
        <ConfirmCancelScheduledPayment
          cancelAction={() => {
            confirmation.hideModal();
            details.showModal();
          }}
          onCancelScheduledPayment={confirmation.hideModal}
          scheduledPaymentID={idToCancel}
        />
      </Modal>
    </>
  );
}
