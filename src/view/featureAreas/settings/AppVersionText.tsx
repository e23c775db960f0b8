import {Platform, StyleSheet} from 'react-native';
import {emailSelector} from '#/selectors/user';
import {getCurrentAppJsLayerVersion} from '#/services/buildInformation';
import {settings} from '#/services/settings';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';

/** Tells staff which program their phone runs. */
export function AppVersionText() {
  const email = useAppSelector(emailSelector);
  if (Platform.OS === 'web' || !email?.endsWith(`@${settings.STAFF_EMAIL_DOMAIN}`)) return null;
  return (
    <Text align="right" size="small" style={styles.version}>
      {`v${getCurrentAppJsLayerVersion()}`}
    </Text>
  );
}

const styles = StyleSheet.create({version: {marginBottom: 8, marginRight: 8}});
