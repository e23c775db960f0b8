import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {LOGIN_CODES} from '#/constants/signIn';
import {signInTexts} from '#/copy/signIn';
import {loginErrorSelector} from '#/selectors/meta';
import {EXTERNAL_LINKS, SUPPORT_EMAIL} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {Notification, NotificationStyle, NotificationType} from '#/view/components/notices/Notification';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';

/** Why the last sign-in failed, by password or by biometrics, with the way out where there is one. */
export function LoginError() {
  const loginError = useAppSelector(loginErrorSelector);
  const [isExplained, setExplained] = useState(false);
  const texts = signInTexts.login.loginCodeToErrorMessage;
  const isPasswordExpired = loginError === texts[LOGIN_CODES.ERROR_MUST_RESET_PASSWORD];
  const isBlocked = loginError === texts[LOGIN_CODES.ERROR_USER_ON_BLOCKLIST];
  return (
    <>
      <ErrorLine
        errorToShow={
          isPasswordExpired ? (
            <ResetPasswordError onPress={() => setExplained(!isExplained)} />
          ) : isBlocked ? (
            <UserOnBlocklistError />
          ) : (
            loginError
          )
        }
        hasTopPadding={false}
        showError={loginError !== null}
      />
      {isPasswordExpired && isExplained && <SecurityNotice onPress={() => setExplained(false)} />}
    </>
  );
}

const ResetPasswordError = ({onPress}: {onPress: () => void}) => (
  <Text {...errorLook} accessibilityRole="none" onPress={onPress}>
    {signInTexts.login.passwordExpired(
      <Link isText to={routerPaths.recoverAccount}>
        <Text {...errorLook} underline>
          {signInTexts.login.passwordExpiredLink}
        </Text>
      </Link>,
    )}
  </Text>
);

const UserOnBlocklistError = () => (
  <Text {...errorLook}>
    {signInTexts.login.restricted(
      <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.dynamic.mailToSupport}>
        <Text {...errorLook} underline>
          {SUPPORT_EMAIL}
        </Text>
      </Link>,
    )}
  </Text>
);

const SecurityNotice = ({onPress}: {onPress: () => void}) => (
  <View style={styles.notice}>
    <Notification
      iconName="ic_circle_exclamation"
      innerText={signInTexts.login.securityUpdate}
      notificationStyle={NotificationStyle.blue}
      notificationType={NotificationType.alert}
      onPress={onPress}
    />
  </View>
);

const errorLook = {color: 'errorText', size: 'small', weight: 'thick'} as const;

/** As far from the error above as from the button below; the notice brings a margin of its own. */
const styles = StyleSheet.create({notice: {marginBottom: -16, marginTop: 12}});
