import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/atoms/Link';
import {Notification, NotificationStyle, NotificationType} from '#/view/components/atoms/Notification';
import {Text} from '#/view/components/atoms/Text';

const {link, text} = copy.zent.notification.creditOffTrack;

/** Tells which score an increase takes. */
export const NotificationCreditOffTrack = ({creditTarget}: {creditTarget: number}) => (
  <Notification
    centered
    innerText={text(
      <Link
        isExternal
        isText
        openInExternalApp
        testID="zentOffTrackLearnMoreLink"
        to={EXTERNAL_LINKS.whatIsZent}
      >
        <Text underline>{link}</Text>
      </Link>,
      creditTarget,
    )}
    notificationStyle={NotificationStyle.lightYellow}
    notificationType={NotificationType.alert}
  />
);
