import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {NotificationStyle} from '#/view/components/notices/Notification';
import {Text} from '#/view/components/text/Text';
import {InnerNotice} from '../InnerNotice';

const {link, text} = copy.zent.notification.creditOffTrack;

/** Tells which score an increase takes. */
export const NotificationCreditOffTrack = ({creditTarget}: {creditTarget: number}) => (
  <InnerNotice
    innerText={text(
      <Link
        isExternal
        isText
        openInExternalApp
        testID="zentOffTrackLearnMoreLink"
        to={EXTERNAL_LINKS.whatIsZent}
      >
        <Text color="darkGold" size="small" underline weight="thick">
          {link}
        </Text>
      </Link>,
      creditTarget,
    )}
    notificationStyle={NotificationStyle.lightYellow}
  />
);
