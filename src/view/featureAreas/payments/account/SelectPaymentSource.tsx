import {analyticsEvents, TrackingLocation} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useModal} from '#/view/hooks/useModal';
import {ChoiceRow} from '../ChoiceRow';
import {PaymentSourceSheet} from './PaymentSourceSheet';

interface SelectPaymentSourceProps {
  /** Called before the member leaves for the page on which accounts are added. */
  onAddAccount: () => void;
  /** Absent while no account is chosen that can pay. */
  paymentSource?: PaymentSourceAccount;
  setPaymentSourceId: (id: number) => void;
}

/** The account that the payment comes from; a press opens the list of all. */
export function SelectPaymentSource({
  onAddAccount,
  paymentSource,
  setPaymentSourceId,
}: SelectPaymentSourceProps) {
  const {hideModal, showModal, visible} = useModal();
  const open = () => {
    analyticsEvents.ON_PRESS.record({location: TrackingLocation.PAYMENTS_PPR, trigger: 'payment-source'});
    showModal();
  };
  return (
    <>
      <ChoiceRow
        label={copy.payments.chooseAccount}
        onPress={open}
        testID="paymentSourceCard"
        value={paymentSource ? getPaymentSourceLabel(paymentSource) : copy.selectAccount}
      />
      <Modal closeModal={hideModal} modalName="scheduledPaymentSource" visible={visible}>
        <PaymentSourceSheet
          cancelAction={hideModal}
          onAddAccount={onAddAccount}
          onSubmit={id => {
            setPaymentSourceId(id);
            hideModal();
          }}
          paymentSourceId={paymentSource?.id ?? null}
        />
      </Modal>
    </>
  );
}
