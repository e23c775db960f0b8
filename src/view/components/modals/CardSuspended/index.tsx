import {copy} from '#/copy/copy';
import {PaymentCall} from '../PaymentCall';

const texts = copy.cardSuspendedNotification;

/** Tells what the suspension of the card means, and how to end it. */
export const CardSuspendedModalContent = ({cancelAction}: {cancelAction: () => void}) => (
  <PaymentCall
    cancelAction={cancelAction}
    later={{
      label: texts.keepSuspended,
      testID: 'card-suspended-notification-modal-keep-suspended-button',
      trigger: 'keep-card-suspended',
    }}
    testID="card-suspended-notification-modal"
    texts={texts}
  />
);
