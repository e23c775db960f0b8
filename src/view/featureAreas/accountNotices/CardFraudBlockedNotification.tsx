import {copy} from '#/copy/copy';
import {trackedPress} from '#/view/components/press/trackedPress';
import {NOTIFICATION_BUBBLE_STYLES, NotificationBubble} from './NotificationBubble';
import {useIdentityVerification} from './useIdentityVerification';

/** Sends the member to the identity check that unblocks the card. */
export function CardFraudBlockedNotification({shouldShow}: {shouldShow: boolean}) {
  const linkToVerification = useIdentityVerification();
  if (!shouldShow) return null;
  return (
    <NotificationBubble
      {...linkToVerification(trackedPress({location: 'dashboard', trigger: 'remove-fraud-block'}))}
      ctaText={copy.headerNotification.verify}
      notificationBubbleStyle={NOTIFICATION_BUBBLE_STYLES.UPDATE_LIGHT}
      testID="fraudBlockedNotification"
      text={copy.fraudBlockedCardNotification}
    />
  );
}
