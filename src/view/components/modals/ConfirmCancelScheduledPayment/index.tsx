import {useEffect, useState} from 'react';
import {cancelScheduledPayment} from '#/actions/requests';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {modalDataSelector} from '#/selectors/modals';
import {CenteredView} from '#/view/components/atoms/CenteredView';
import {ErrorLine} from '#/view/components/atoms/Form/ErrorLine';
import {LoadingSpinner} from '#/view/components/atoms/LoadingSpinner';
import {ModalBodyText} from '#/view/components/atoms/ModalBodyText';
import {DeprecatedModalHeader, ModalBody, ModalRow, ModalSheet} from '#/view/components/atoms/ModalLayout';
import {Pressable} from '#/view/components/atoms/Pressable';
import {Spacing} from '#/view/components/atoms/Spacing';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';

interface ConfirmCancelScheduledPaymentProps {
  cancelAction: () => void;
  /** Called once the payment is canceled. */
  onCancelScheduledPayment?: () => void;
  /** By default the `id` that came with the opening of the modal. */
  scheduledPaymentID?: number | string;
}

/** Asks before a payment is canceled, and stays until the back-end has answered. */
export function ConfirmCancelScheduledPayment({
  cancelAction,
  onCancelScheduledPayment,
  scheduledPaymentID,
}: ConfirmCancelScheduledPaymentProps) {
  const dispatch = useAppDispatch();
  const modalData = useAppSelector(modalDataSelector) as {id?: number | string} | null;
  const status = useFetchStatus('cancelScheduledPayment');
  // The outcome of an earlier cancellation is none of this one's business.
  const [isRequested, setRequested] = useState(false);
  const id = scheduledPaymentID ?? modalData?.id;
  const isCanceled = isRequested && status === FETCH_STATUS.SUCCESS;
  const isWaiting = status === FETCH_STATUS.FETCHING || isCanceled;
  useEffect(() => {
    if (isCanceled) onCancelScheduledPayment?.();
  }, [isCanceled]);

  const cancelPayment = () => {
    if (id === undefined) return;
    setRequested(true);
    dispatch(cancelScheduledPayment({id}));
  };
  // What lies behind still offers the cancellation that is under way.
  const leave = () => {
    if (!isWaiting) cancelAction();
  };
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
          <ModalBodyText>{copy.scheduledPaymentDetails.areYouSureCancel}</ModalBodyText>
          <ErrorLine
            errorToShow={copy.genericError}
            showError={isRequested && status === FETCH_STATUS.FAIL}
          />
        </ModalRow>
        <Spacing bottom={3}>
          <CenteredView>
            {isWaiting ? (
              <LoadingSpinner size="large" />
            ) : (
              <Pressable
                color="firePink"
                onPress={cancelPayment}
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
