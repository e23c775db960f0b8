import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Notification, NotificationStyle} from '#/view/components/notices/Notification';
import theme from '#/view/styles/theme';
import {useToastViewed} from './useToastViewed';

export function ClosedAccountNotification({shouldShow}: {shouldShow: boolean}) {
  useToastViewed('closed-account-due-to-inactivity', shouldShow);
  if (!shouldShow) return null;
  return (
    <Notification
      innerText={
        <>
          {copy.closedAccount}
          <Link isExternal isText openInExternalApp style={linkStyle} to={EXTERNAL_LINKS.closedAccount}>
            {linkText}
          </Link>
        </>
      }
      notificationStyle={NotificationStyle.pink}
    />
  );
}

const linkText = `${copy.learnMore}.`;

const linkStyle = {
  color: theme.colors.black,
  fontFamily: theme.fonts.thick,
  textDecorationLine: 'underline',
} as const;
