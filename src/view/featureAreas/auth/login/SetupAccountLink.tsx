import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {signInTexts} from '#/copy/signIn';
import {Link} from '#/view/components/atoms/Link';
import {LinkText} from '#/view/components/atoms/LinkText';
import {Text} from '#/view/components/atoms/Text';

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
