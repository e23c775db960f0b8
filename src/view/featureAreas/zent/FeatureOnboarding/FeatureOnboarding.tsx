/*
 * Leads through the steps of an introduction in a fullscreen overlay. The outer component holds
 * the current index, which both the button and the back key change; the inner one draws the
 * progress bar, the sliding steps and the button from it. After the last step the index stays and
 * onFinish is called, so it is up to the caller to set `visible` to false.
 */
import {useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Spacing} from '#/view/components/layout/Spacing';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {FeatureProgressBar} from '#/view/components/pictures/FeatureProgressBar';
import {useBackButton} from '#/view/hooks/useBackButton';
import {FullscreenOverlay, type FullscreenOverlayProps} from '../FullscreenOverlay';
import {getContentSize} from './getContentSize';
import {Container, FeatureProgressBarWrapper, Header, StepContainer} from './layout';
import {StepContentSlides} from './StepContentSlides';
import type {FeatureOnboardingStep} from './types';

interface FeatureOnboardingProps extends Pick<FullscreenOverlayProps, 'tracking' | 'visible'> {
  steps: readonly FeatureOnboardingStep[];
  /** Called by the button of the last step. The caller then hides the introduction. */
  onFinish: () => void;
}

/** Introduces a feature step by step over the whole screen. */
export function FeatureOnboarding({onFinish, steps, tracking, visible}: FeatureOnboardingProps) {
  const [index, setIndex] = useState(0);
  // True tells that the key has been dealt with, by going one step back. Hidden or at the first
  // step it returns false and leaves the key to others.
  useBackButton(() => {
    if (!visible || index === 0) return false;
    setIndex(index - 1);
    return true;
  });
  return (
    <FullscreenOverlay tracking={tracking} visible={visible}>
      <Steps
        index={index}
        onNext={() => (index + 1 < steps.length ? setIndex(index + 1) : onFinish())}
        steps={steps}
        tracking={tracking}
      />
    </FullscreenOverlay>
  );
}

interface StepsProps extends Pick<FeatureOnboardingProps, 'steps' | 'tracking'> {
  index: number;
  onNext: () => void;
}

function Steps({index, onNext, steps, tracking: {feature, location}}: StepsProps) {
  // The slides get this limited width too, so in a window 1024 wide the steps lie 440 apart and
  // just fill the container.
  const size = getContentSize(useWindowDimensions());
  // The bottom inset becomes padding inside the container, which keeps the button clear of the
  // screen's edge while the white ground reaches it.
  const insets = useSafeAreaInsets();
  // Counts from 1. With two steps, index 0 gives 1 and "Next"; index 1 gives 2, which equals the
  // length and brings the last button.
  const number = index + 1;
  return (
    <View style={size}>
      <Container style={{paddingBottom: insets.bottom}}>
        <Header>
          <FeatureProgressBarWrapper>
            <FeatureProgressBar current={number} steps={steps.length} />
          </FeatureProgressBarWrapper>
        </Header>
        <StepContainer>
          <StepContentSlides index={index} steps={steps} width={size.width} />
        </StepContainer>
        <Spacing bottom={2} left={1.5} right={1.5}>
          <Pressable
            color="black"
            fontSize="large"
            onPress={onNext}
            // It agrees to the terms.
            sends={number === steps.length}
            text={number === steps.length ? copy.getStarted : copy.next}
            tracking={{feature, location, trigger: `${location}_onboarding_step_${number}`}}
          />
        </Spacing>
      </Container>
    </View>
  );
}
