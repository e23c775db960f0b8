import type {SheetProps} from '#/actions/sheets';
import {copy} from '#/copy/copy';
import {Notice} from './Notice';

const {bodyHide, bodyRemove, header} = copy.accountManagement.disconnectConnectedPayment;

/** An account that a payment to come needs stays until that is canceled. */
export function CancelScheduledPayment({cancelAction, isHide}: SheetProps<'cancelScheduledPayment'>) {
  return (
    <Notice
      body={isHide ? bodyHide : bodyRemove}
      cancelAction={cancelAction}
      title={header}
      trackingLocation="cancel-connected-payment-account"
    />
  );
}
