/*
 * Draws one step: picture, title and description in a column, with the small print below. It
 * returns two siblings without a parent of their own, so the slide around it has to give them its
 * height.
 */
import {StyleSheet, View} from 'react-native';
import {Spacing} from '#/view/components/layout/Spacing';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {BodyText, DisclaimerWrapper} from './layout';
import type {FeatureOnboardingStep} from './types';

export const StepContent = ({description, disclaimer, image, title}: FeatureOnboardingStep) => (
  <>
    <View style={styles.column}>
      <CustomImage alt="" height={175} source={image} width={175} />
      <Spacing top={3} />
      <Headline align="center">{title}</Headline>
      <Spacing left={3} right={3} top={3}>
        <BodyText>{description}</BodyText>
      </Spacing>
    </View>
    <DisclaimerWrapper>
      <Text align="center" color="gray" size="small">
        {disclaimer}
      </Text>
    </DisclaimerWrapper>
  </>
);

/**
 * The column takes all height that the small print leaves, and centres its content in it.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', flex: 1, justifyContent: 'center'},
});
