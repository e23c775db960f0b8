import {copy} from '#/copy/copy';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {DefaultErrorIcon} from '#/view/components/notices/DefaultErrorIcon';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';

interface LowBalanceWarningModalProps {
  cancelAction: () => void;
  onSubmit: () => void;
  paymentSource?: PaymentSourceAccount;
}

/** Comes before the confirmation when the account may not cover the payment. */
export const LowBalanceWarningModal = ({
  cancelAction,
  onSubmit,
  paymentSource,
}: LowBalanceWarningModalProps) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow style={{justifyContent: 'flex-start'}} thin>
        <DefaultErrorIcon />
        <ModalTitle paddingLeft="12px">{texts.header}</ModalTitle>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" thin>
        <ModalBodyText>{texts.subtitle(getPaymentSourceLabel(paymentSource))}</ModalBodyText>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{onPress: cancelAction, tracking: {location: LOCATION, trigger: 'cancel'}}}
      submitProps={{
        label: texts.confirmButtonLabel,
        onPress: onSubmit,
        sends: false,
        tracking: {location: LOCATION, trigger: 'submit'},
      }}
    />
  </ModalSheet>
);

const LOCATION = 'low_balance_warning_modal';
const texts = copy.schedulePayment.lowBalanceWarning;
