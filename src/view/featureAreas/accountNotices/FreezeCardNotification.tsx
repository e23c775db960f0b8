import {CardStatusCode} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {NOTIFICATION_BUBBLE_STYLES, NotificationBubble} from '#/view/components/atoms/NotificationBubble';
import {canOpen} from '#/view/components/canOpen';
import {RegisteredModal} from '#/view/components/modals/RegisteredModal';
import {useModal} from '#/view/hooks/useModal';
import {useToastViewed} from './useToastViewed';

interface FreezeCardNotificationProps {
  cardStatus: CardStatusCode | null;
  daysPastDue: number | null;
}

/** Lets the member unfreeze the card, unless payments are overdue. */
export function FreezeCardNotification({cardStatus, daysPastDue}: FreezeCardNotificationProps) {
  const {hideModal, showModal, visible} = useModal();
  const shouldShow = cardStatus === CardStatusCode.LOST_CARD && !daysPastDue;
  useToastViewed('freeze-card', shouldShow);
  if (!shouldShow) return null;
  return (
    <>
      <NotificationBubble
        ctaText="Unfreeze"
        notificationBubbleStyle={NOTIFICATION_BUBBLE_STYLES.UPDATE_LIGHT}
        onPress={canOpen(ModalName.freezeCard) ? showModal : undefined}
        testID="freezeCardNotification"
        text={copy.frozenCardNotification}
      />
      <RegisteredModal
        closeModal={hideModal}
        hideModal={hideModal}
        modalName={ModalName.freezeCard}
        visible={visible}
      />
    </>
  );
}
