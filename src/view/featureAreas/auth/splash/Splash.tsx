import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {logWarning} from '#/services/logger';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {withQuery} from '#/services/urls';
import {Link} from '#/view/components/buttons/Link';
import {Pressable} from '#/view/components/buttons/Pressable';
import {SafeAreaView} from '#/view/components/layout/SafeAreaView';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';
import {Carousel} from './Carousel';

const APPLICATION_LINK = withQuery(EXTERNAL_LINKS.registration, {
  utm_campaign: 'v1',
  utm_medium: 'app',
  utm_source: 'loginscreen',
});

/** Greets whoever opens the application for the first time on this phone. */
export function Splash() {
  const linkTo = useLinkTo();
  useEffect(() => {
    analyticsEvents.SCREEN_VIEWED.record({pathname: 'splashscreen'});
    markAsSeen();
  }, []);
  return (
    <SafeAreaView>
      <View role="main" style={styles.screen}>
        <View style={styles.card}>
          <View accessibilityRole="header" aria-level={1}>
            <CustomImage alt={copy.images.logoAlt} height={30} source={IMAGE_SOURCES.headerLogo} width={80} />
          </View>
          <Carousel />
          <View style={styles.actions}>
            <Pressable
              {...linkTo(routerPaths.login)}
              color="black"
              fontSize="large"
              testID="login_splash_button"
              text={copy.loginButtonLabel}
              tracking={{location: 'login_splash_button', trigger: 'submit'}}
            />
            <View style={styles.apply}>
              <Text align="center" color="gray">
                {copy.loginApplyCTAQuestion}
              </Text>
              <Link
                isExternal
                openInExternalApp
                to={APPLICATION_LINK}
                tracking={{location: 'splash_screen', trigger: 'apply_cta'}}
              >
                <LinkText>{copy.loginApplyCTALink}</LinkText>
              </Link>
            </View>
          </View>
        </View>
      </View>
    </SafeAreaView>
  );
}

/** The next launches begin with the sign-in. */
async function markAsSeen() {
  try {
    await AsyncStorage.set(storageKeys.VIEWED_SPLASH_SCREEN, 'true');
  } catch {
    logWarning(`Failed to set ${storageKeys.VIEWED_SPLASH_SCREEN} in storage`);
  }
}

const styles = StyleSheet.create({
  actions: {gap: 24, maxWidth: 448, paddingHorizontal: 24, width: '100%'},
  apply: {alignItems: 'center', gap: 4},
  card: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    borderRadius: 16,
    flexGrow: 1,
    justifyContent: 'space-between',
    maxHeight: 812,
    paddingVertical: 24,
    width: '100%',
  },
  screen: {flexGrow: 1, justifyContent: 'center'},
});
