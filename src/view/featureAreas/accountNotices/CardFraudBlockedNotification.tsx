import {Platform} from 'react-native';
import {openBrowserTab, setRoute} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {authTokenSelector} from '#/selectors/user';
import {getBaseURL} from '#/services/deepLinks';
import {withQuery} from '#/services/urls';
import {NOTIFICATION_BUBBLE_STYLES, NotificationBubble} from '#/view/components/atoms/NotificationBubble';
import {canOpen} from '#/view/components/canOpen';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

/** Sends the member to the identity check, which only the web application carries out. */
export function CardFraudBlockedNotification({shouldShow}: {shouldShow: boolean}) {
  const dispatch = useAppDispatch();
  const urlToken = useAppSelector(authTokenSelector);
  if (!shouldShow) return null;
  const verify = () => {
    analyticsEvents.ON_PRESS.record({location: 'dashboard', trigger: 'remove-fraud-block'});
    if (Platform.OS === 'web') {
      dispatch(setRoute(routerPaths.verifyIdentity));
    } else if (urlToken) {
      const page = `https://${getBaseURL()}${routerPaths.verifyIdentity}`;
      dispatch(openBrowserTab(withQuery(page, {urlToken, suppressVerificationModal: true})));
    }
  };
  return (
    <NotificationBubble
      ctaText={copy.headerNotification.verify}
      notificationBubbleStyle={NOTIFICATION_BUBBLE_STYLES.UPDATE_LIGHT}
      onPress={canOpen(routerPaths.verifyIdentity) ? verify : undefined}
      testID="fraudBlockedNotification"
      text={copy.fraudBlockedCardNotification}
    />
  );
}
