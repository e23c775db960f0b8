import {cancelScheduledPayment} from '#/actions/requests';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {Spacing} from '#/view/components/layout/Spacing';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {StatusText} from '#/view/components/notices/StatusText';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  DeprecatedModalHeader,
  ModalBody,
  ModalRow,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';
import {useHasLeft} from '#/view/hooks/useHasLeft';
import {useLongWait} from '#/view/hooks/useLongWait';
import {useRequest} from '#/view/hooks/useRequest';

interface ConfirmCancelScheduledPaymentProps {
  cancelAction: () => void;
  /** Called once the payment is canceled. */
  onCancelScheduledPayment?: () => void;
  scheduledPaymentID?: number | string;
}

/** Asks before a payment is canceled, and stays until the back-end has answered. */
export function ConfirmCancelScheduledPayment({
  cancelAction,
  onCancelScheduledPayment,
  scheduledPaymentID: id,
}: ConfirmCancelScheduledPaymentProps) {
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  const isBusy = isWaiting || isDone;
  const isLongWait = useLongWait(isWaiting);
  const hasLeft = useHasLeft();

  const cancelPayment = () => {
    if (id === undefined) return;
    send(cancelScheduledPayment({id}), {onSuccess: () => hasLeft() || close()});
  };
  const close = onCancelScheduledPayment ?? cancelAction;
  // What lies behind still offers the cancellation that is under way.
  const leave = isBusy ? close : cancelAction;
  return (
    <ModalSheet>
      <DeprecatedModalHeader
        backAction={leave}
        cancelAction={leave}
        title={copy.scheduledPaymentDetails.cancel}
        trackingLocation={TRACKING_LOCATION}
      />
      <ModalBody>
        <ModalRow borderBottomWidth="0px" thin verticalizeContent>
          {isLongWait ? (
            <StatusText>{copy.longWait}</StatusText>
          ) : (
            <ModalBodyText>{copy.scheduledPaymentDetails.areYouSureCancel}</ModalBodyText>
          )}
          <ErrorLine errorToShow={copy.genericError} showError={hasFailed} />
        </ModalRow>
        <Spacing bottom={3}>
          <CenteredView>
            {isBusy ? (
              <LoadingSpinner size="large" />
            ) : (
              <Pressable
                color="firePink"
                onPress={cancelPayment}
                sends
                text={copy.scheduledPaymentDetails.cancelCTA}
                tracking={{location: TRACKING_LOCATION, scheduledPaymentID: id, trigger: 'cancel'}}
              />
            )}
          </CenteredView>
        </Spacing>
      </ModalBody>
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'confirm-cancel-scheduled-payment-modal';
