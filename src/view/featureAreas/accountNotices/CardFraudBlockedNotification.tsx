import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {NOTIFICATION_BUBBLE_STYLES, NotificationBubble} from '#/view/components/atoms/NotificationBubble';
import {useIdentityVerification} from './useIdentityVerification';

/** Sends the member to the identity check that unblocks the card. */
export function CardFraudBlockedNotification({shouldShow}: {shouldShow: boolean}) {
  const verifyIdentity = useIdentityVerification();
  if (!shouldShow) return null;
  const verify = () => {
    analyticsEvents.ON_PRESS.record({location: 'dashboard', trigger: 'remove-fraud-block'});
    verifyIdentity();
  };
  return (
    <NotificationBubble
      ctaText={copy.headerNotification.verify}
      notificationBubbleStyle={NOTIFICATION_BUBBLE_STYLES.UPDATE_LIGHT}
      onPress={verify}
      testID="fraudBlockedNotification"
      text={copy.fraudBlockedCardNotification}
    />
  );
}
