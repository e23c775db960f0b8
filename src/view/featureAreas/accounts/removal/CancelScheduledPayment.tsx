import {copy} from '#/copy/copy';
import {modalDataSelector} from '#/selectors/modals';
import {useAppSelector} from '#/view/hooks/store';
import {Notice} from './Notice';

const {bodyHide, bodyRemove, header} = copy.accountManagement.disconnectConnectedPayment;

/** An account that a payment to come needs stays until that is canceled. */
export function CancelScheduledPayment({cancelAction}: {cancelAction: () => void}) {
  const {isHide} = useAppSelector(modalDataSelector) as {isHide: boolean};
  return (
    <Notice
      body={isHide ? bodyHide : bodyRemove}
      cancelAction={cancelAction}
      title={header}
      trackingLocation="cancel-connected-payment-account"
    />
  );
}
