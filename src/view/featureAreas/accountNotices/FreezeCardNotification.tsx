import {activateModal} from '#/actions/creators';
import {CardStatusCode} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {useAppDispatch} from '#/view/hooks/store';
import {NOTIFICATION_BUBBLE_STYLES, NotificationBubble} from './NotificationBubble';
import {useToastViewed} from './useToastViewed';

interface FreezeCardNotificationProps {
  cardStatus: CardStatusCode | null;
  daysPastDue: number | null;
}

/** Lets the member unfreeze the card, unless payments are overdue. */
export function FreezeCardNotification({cardStatus, daysPastDue}: FreezeCardNotificationProps) {
  const dispatch = useAppDispatch();
  const shouldShow = cardStatus === CardStatusCode.LOST_CARD && !daysPastDue;
  useToastViewed('freeze-card', shouldShow);
  if (!shouldShow) return null;
  const unfreeze = () => dispatch(activateModal({isDismissible: true, modalName: ModalName.freezeCard}));
  return (
    <NotificationBubble
      ctaText={copy.headerNotification.unfreeze}
      notificationBubbleStyle={NOTIFICATION_BUBBLE_STYLES.UPDATE_LIGHT}
      onPress={unfreeze}
      testID="freezeCardNotification"
      text={copy.frozenCardNotification}
    />
  );
}
