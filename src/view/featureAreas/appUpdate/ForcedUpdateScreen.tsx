import {useEffect} from 'react';
import {Alert, Linking, Platform, StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {shouldUpdateAppSelector} from '#/selectors/requiredUpdate';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import {settings} from '#/services/settings';
import {Link} from '#/view/components/buttons/Link';
import {Pressable} from '#/view/components/buttons/Pressable';
import {SafeAreaView} from '#/view/components/layout/SafeAreaView';
import {Spacing} from '#/view/components/layout/Spacing';
import {Notification} from '#/view/components/notices/Notification';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useDisableAndroidBackButton} from '#/view/hooks/useDisableAndroidBackButton';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {getAppStoreUrlBy, TRACKING_LOCATION, WEB_APP_LINK} from './pages';
import {useOverTheAirUpdate} from './useOverTheAirUpdate';

const events = analyticsEvents.FORCED_UPDATE;
const isDev = settings.APP_ENV === 'development';

/** Holds up the member of an installation that the back-end no longer serves, and updates it. */
export function ForcedUpdateScreen() {
  useDisableAndroidBackButton();
  const {shouldUpdateJsLayer, shouldUpdateNativeLayer} = useAppSelector(shouldUpdateAppSelector);
  const {isApplyingUpdate, updateOverTheAir} = useOverTheAirUpdate();

  useEffect(() => {
    if (isDev) logError('Your current branch is outdated, please pull from master branch');
  }, []);

  async function handleForcedUpdate() {
    try {
      if (shouldUpdateNativeLayer) await redirectToAppStore();
      else if (shouldUpdateJsLayer) await updateOverTheAir();
    } catch {
      promptToUseWebAppInstead();
    }
  }

  return (
    <SafeAreaView>
      <View role="main" style={styles.page}>
        <View style={styles.upperPart}>
          {isDev && (
            <Spacing left={2} right={2}>
              <Notification
                centered
                innerText="Your current branch might be outdated, please pull from master branch"
                notificationStyle="pink"
              />
            </Spacing>
          )}
          <View style={styles.column}>
            <CustomImage alt="" height={143} source={IMAGE_SOURCES.refreshingPhone} width={139} />
            <Spacing top={3} />
            <Text
              accessibilityRole="header"
              align="center"
              aria-level={1}
              color="darkGray"
              size="large"
              weight="thick"
            >
              {copy.forcedUpdate.yourAppIsOutdated}
            </Text>
            <Spacing top={2} />
            <Text align="center" color="darkGray">
              {copy.forcedUpdate.updateYourApp}
            </Text>
            <Spacing top={4} />
            <Pressable
              color="black"
              disabled={isApplyingUpdate}
              onPress={handleForcedUpdate}
              text={isApplyingUpdate ? copy.forcedUpdate.updating : copy.forcedUpdate.update}
              tracking={{location: TRACKING_LOCATION, trigger: 'update-app'}}
            />
          </View>
        </View>
        <View style={styles.lowerPart}>
          <Text align="center" color="darkGray">
            {copy.forcedUpdate.noThanks}
            <Link
              isExternal
              isText
              to={WEB_APP_LINK}
              tracking={{location: TRACKING_LOCATION, trigger: 'use-web-app'}}
            >
              <Text align="center" color="blue" underline>
                {copy.forcedUpdate.noThanksLink}
              </Text>
            </Link>
          </Text>
        </View>
      </View>
    </SafeAreaView>
  );
}

async function redirectToAppStore() {
  try {
    const appStoreUrl = getAppStoreUrlBy(Platform.OS);
    if (!appStoreUrl) throw new Error(`No app store is known for ${Platform.OS}`);
    await Linking.openURL(appStoreUrl);
    events.REDIRECT_TO_APP_STORES.record({appStoreUrl});
  } catch (error) {
    logError(error);
    events.FAILED_TO_REDIRECT_TO_APP_STORES.record();
    throw error;
  }
}

async function openWebApp() {
  try {
    // Android's system would bring the member back here.
    await (Platform.OS === 'android' ? browserTab.open(WEB_APP_LINK) : Linking.openURL(WEB_APP_LINK));
    events.REDIRECTED_TO_WEBAPP_AFTER_FAILING_TO_UPDATE.record();
  } catch (error) {
    logError(error);
  }
}

const promptToUseWebAppInstead = () =>
  Alert.alert(copy.forcedUpdate.failed.header, copy.forcedUpdate.failed.body, [
    {onPress: openWebApp, text: copy.forcedUpdate.failed.confirm},
    {style: 'cancel', text: copy.cancel},
  ]);

const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingHorizontal: 24},
  lowerPart: {alignItems: 'center', flex: 2},
  page: {flex: 1},
  upperPart: {flex: 5, justifyContent: 'center'},
});
