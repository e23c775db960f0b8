import {copy} from '#/copy/copy';
import {PaymentCall} from '#/view/components/modals/PaymentCall';

const texts = copy.paymentDueWarning;

/** Warns a member who is behind that the card will stop working. */
export const PaymentDueWarning = ({cancelAction}: {cancelAction: () => void}) => (
  <PaymentCall
    cancelAction={cancelAction}
    later={{
      label: texts.payLater,
      testID: 'payment-due-warning-modal-pay-later-button',
      trigger: 'pay-later',
    }}
    testID="payment-due-warning-modal"
    texts={texts}
  />
);
