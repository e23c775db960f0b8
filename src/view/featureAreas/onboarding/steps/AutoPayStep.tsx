import {StyleSheet, View} from 'react-native';
import type {AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS} from '#/constants/featureFlags';
import {copy} from '#/copy/copy';
import type {FeatureFlagValue} from '#/reducers/root/featureFlags';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Notification, NotificationStyle} from '#/view/components/notices/Notification';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CenteredRow, OnboardingStepWrapper, PictureRow, StepTitle} from './layout';

const texts = copy.onboarding.autopay;

export const AutoPayStep = () => (
  <AutoPayStep.Presentation variation={useFeatureFlag('AUTO_PAY_RECOMMEDATIONS')} />
);

AutoPayStep.Presentation = ({variation}: {variation?: FeatureFlagValue}) => {
  const recommendation = texts.recommendation.text[variation as AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS];
  return (
    <OnboardingStepWrapper testID="onboarding-autopay">
      <Card>
        <PictureRow source={IMAGE_SOURCES.autopayIntro} />
        <CenteredRow padding={[1.5, 2.5, 3]}>
          <StepTitle>{texts.body}</StepTitle>
        </CenteredRow>
      </Card>
      {recommendation && <AutoPayRecommendation text={recommendation} />}
    </OnboardingStepWrapper>
  );
};

const AutoPayRecommendation = ({text}: {text: string}) => (
  <View>
    <Notification
      Icon={PaymentsIcon}
      innerText={
        <>
          {text}
          <Text size="xxs" style={styles.footnoteMark}>
            1
          </Text>
        </>
      }
      notificationStyle={NotificationStyle.blue}
      testID="auto-pay-recommendation-text"
    />
    <Text color="gray" size="small">
      {texts.recommendation.disclaimer}
    </Text>
  </View>
);

const PaymentsIcon = () => (
  <View style={styles.icon}>
    <PressableIcon color="black" iconName="ic_payments" />
  </View>
);

const styles = StyleSheet.create({
  footnoteMark: {lineHeight: 24, verticalAlign: 'top'},
  icon: {marginLeft: 12},
});
