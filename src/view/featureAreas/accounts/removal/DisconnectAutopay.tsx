/*
 * Tells the member that AutoPay stands in the way and offers to turn it off from here. The body
 * differs with isHide, for hiding an account or removing it; ManageConnections passes false.
 */
import {disableAutopay} from '#/actions/requests';
import type {SheetProps} from '#/actions/sheets';
import {copy} from '#/copy/copy';
import {useRequest} from '#/view/hooks/useRequest';
import {Notice} from './Notice';

const {bodyHide, bodyRemove, header} = copy.accountManagement.disconnectAutopay;

/** An account that AutoPay needs stays until AutoPay is off. */
export function DisconnectAutopay({cancelAction, isHide}: SheetProps<'disconnectAutopay'>) {
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  return (
    <Notice
      body={isHide ? bodyHide : bodyRemove}
      cancelAction={cancelAction}
      hasFailed={hasFailed}
      submitProps={{
        label: copy.autopayTurnOff,
        // Turns AutoPay off and does no more: the account stays until its removal is asked for
        // again.
        onPress: () => send(disableAutopay()),
        sends: true,
        submitting: isWaiting || isDone,
        tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
      }}
      title={header}
      trackingLocation={TRACKING_LOCATION}
    />
  );
}

const TRACKING_LOCATION = 'disconnect-autopay';
