import {type ReactNode, useEffect} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import type {OnboardingSteps} from '#/constants/onboardingSteps';
import {copy} from '#/copy/copy';
import {onboardingProgressSelector} from '#/selectors/user';
import {ChildrenScrollWrapper} from '#/view/components/atoms/ChildrenScrollWrapper';
import {ErrorLine} from '#/view/components/atoms/Form/ErrorLine';
import {NotificationToastWrapper} from '#/view/components/atoms/NotificationToast';
import {Pressable} from '#/view/components/atoms/Pressable';
import {SafeAreaView} from '#/view/components/atoms/SafeAreaView';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import {AnimatedChildrenWrapper} from '#/view/components/ui/AnimatedChildrenWrapper';
import {LoadingStepCard} from '#/view/components/ui/LoadingStepCard';
import {
  ButtonInnerWrapper,
  ButtonWrapper,
  ChildrenWrapper,
  HeaderWrapper,
} from '#/view/components/ui/StepBands';
import {useAppSelector} from '#/view/hooks/store';
import theme from '#/view/styles/theme';
import {useSetupOnboardingStep} from './useSetupOnboardingStep';

interface OnboardingStepLayoutProps {
  children?: ReactNode;
  /** The next step has been asked for. */
  loading: boolean;
  stepToRender: OnboardingSteps;
}

/** The frame of every step: what it is about, how far the member has come, and the two ways on. */
export function OnboardingStepLayout({children, loading, stepToRender}: OnboardingStepLayoutProps) {
  const step = useSetupOnboardingStep({step: stepToRender});
  const isBusy = loading || step.isBankBusy;
  useEffect(
    () => analyticsEvents.ONBOARDING_STEP_VIEWED.record({location: step.trackingLocation}),
    [step.trackingLocation],
  );
  return (
    <SafeAreaView>
      <NotificationToastWrapper />
      <View style={styles.top}>
        <HeaderWrapper>
          <OnboardingHeader onSkipPress={step.onSkipPress} />
        </HeaderWrapper>
        <ProgressBar />
      </View>
      <ChildrenWrapper>
        <ChildrenScrollWrapper>
          <AnimatedChildrenWrapper centerContent={step.centerContent} loading={loading}>
            <View aria-live="polite">{isBusy ? <LoadingStepCard /> : children}</View>
          </AnimatedChildrenWrapper>
        </ChildrenScrollWrapper>
      </ChildrenWrapper>
      <ButtonWrapper>
        <ButtonInnerWrapper>
          <ErrorLine errorToShow={copy.genericError} showError={step.hasFailed} style={styles.error} />
          <Pressable
            color="black"
            fontSize="large"
            isBusy={isBusy}
            onPress={step.onPress}
            testID="onboarding-action"
            text={isBusy ? copy.loading : step.cta}
            tracking={step.tracking}
          />
        </ButtonInnerWrapper>
      </ButtonWrapper>
    </SafeAreaView>
  );
}

const OnboardingHeader = ({onSkipPress}: {onSkipPress: () => void}) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" size="large" weight="thick">
      {copy.onboarding.accountSetup}
    </Text>
    <Touchable hitSlop={10} onPress={onSkipPress} testID="onboarding-skip-button">
      <Text color="lightGray" size="large" weight="thick">
        {copy.onboarding.skip}
      </Text>
    </Touchable>
  </View>
);

function ProgressBar() {
  const percent = (useAppSelector(onboardingProgressSelector) ?? 0) * 100;
  return (
    <View
      accessibilityLabel={copy.controls.progress}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(percent)}
      style={styles.track}
    >
      <View style={[styles.fill, {width: `${percent}%`}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  error: {marginBottom: 12},
  fill: {
    backgroundColor: theme.colors.green,
    borderBottomRightRadius: 2.5,
    borderTopRightRadius: 2.5,
    height: 5,
  },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 60,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
  },
  top: {
    backgroundColor: theme.colors.white,
    width: '100%',
    ...(Platform.OS === 'web' && ({position: 'sticky', top: 0, zIndex: 1} as unknown as ViewStyle)),
  },
  track: {backgroundColor: theme.colors.lighterGrayEEE, height: 5, width: '100%'},
});
