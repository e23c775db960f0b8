import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {isChargedOffOrBankruptSelector} from '#/selectors/accountStanding';
import {CardSuspendedModalContent} from '#/view/components/modals/CardSuspended';
import {Notification, NotificationStyle} from '#/view/components/notices/Notification';
import {Modal} from '#/view/components/sheetParts/Modal';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {useToastViewed} from './useToastViewed';

/** A press explains the suspension, for as long as a payment can end it. */
export function SuspendedCardNotification({shouldShow}: {shouldShow: boolean}) {
  const isFinal = useAppSelector(isChargedOffOrBankruptSelector);
  const {hideModal, showModal, visible} = useModal();
  useToastViewed('suspended-card', shouldShow);
  if (!shouldShow) return null;
  const explain = () => {
    analyticsEvents.ON_PRESS.record({location: 'suspended-card-notification', trigger: 'press'});
    showModal();
  };
  return (
    <>
      <Notification
        iconName="ic_lock"
        innerText={copy.suspendedCardNotification}
        notificationStyle={NotificationStyle.blue}
        onPress={isFinal ? undefined : explain}
        testID="SuspendedCardNotification"
      />
      <Modal modalName={ModalName.cardSuspendedNotification} visible={visible}>
        <CardSuspendedModalContent cancelAction={hideModal} />
      </Modal>
    </>
  );
}
