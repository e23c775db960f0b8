import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {signInTexts} from '#/copy/signIn';
import {Link} from '#/view/components/buttons/Link';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';

/** For members who have a card, but no password yet. */
export const SetupAccountLink = () => (
  <View style={styles.column}>
    <Text color="gray">{signInTexts.loginSetupHeader}</Text>
    <Link to={routerPaths.setup}>
      <LinkText>{signInTexts.loginSetupLink}</LinkText>
    </Link>
  </View>
);

const styles = StyleSheet.create({column: {alignItems: 'center', gap: 4}});
