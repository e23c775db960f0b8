import {useEffect} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {enrollInBiometrics, optOutOfBiometrics, setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {biometricsSelector} from '#/selectors/meta';
import {hasSessionSelector} from '#/selectors/user';
import {Pressable} from '#/view/components/buttons/Pressable';
import {fullSize} from '#/view/components/layout/FullSizeCenteredView';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';

/** Asks once whether face or finger shall do for the next sign-in. The task that takes the answer leads on. */
export function Biometrics() {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const {type} = useAppSelector(biometricsSelector);
  // A link may lead here without a sign-in, or on a device that has neither.
  const isMisled = !useAppSelector(hasSessionSelector) || !type;
  useEffect(() => {
    if (isMisled) dispatch(setRoute(routerPaths.login));
  }, [dispatch, isMisled]);
  useAnnouncement(isMisled ? null : copy.biometrics[type].loginText.header, false);
  if (isMisled) return null;

  const {buttonLabel, header, label} = copy.biometrics[type].loginText;
  return (
    <View style={[fullSize, styles.screen, {paddingBottom: insets.bottom + 24, paddingTop: insets.top}]}>
      <StatusBar backgroundColor="transparent" barStyle="light-content" translucent />
      <View style={styles.question}>
        <CustomImage alt="" height={52} source={IMAGE_SOURCES[`${type}IDWhite`]} width={52} />
        <Headline align="center" color="white">
          {header}
        </Headline>
        <Text align="center" color="white">
          {label}
        </Text>
      </View>
      <View style={styles.answers}>
        <Pressable
          color="black"
          fontSize="large"
          onPress={() => dispatch(enrollInBiometrics())}
          text={buttonLabel}
          tracking={{location: 'biometrics', trigger: 'enroll'}}
        />
        <Pressable
          color="lightestGray"
          fontSize="large"
          onPress={() => dispatch(optOutOfBiometrics())}
          text={copy.biometrics.noThanks}
          tracking={{location: 'biometrics', trigger: 'dismiss'}}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  answers: {gap: 16, maxWidth: 400, width: '100%'},
  question: {alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center'},
  screen: {alignItems: 'center', backgroundColor: theme.colors.blue, paddingHorizontal: 24},
});
