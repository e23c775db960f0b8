import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {Headline} from '#/view/components/atoms/Headline';
import {Text} from '#/view/components/atoms/Text';
import {FeatureCard} from '#/view/components/ui/FeatureCard';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const {description, title} = copy.zentv2.welcomeToZent;

export const WelcomeToZentCard = () => (
  <FeatureCard
    image={<CustomImage alt="" height={100} source={IMAGE_SOURCES.welcomeToZent} width={100} />}
    label={
      <View style={styles.label}>
        <Headline>{title}</Headline>
        <Text>{description}</Text>
      </View>
    }
  />
);

const styles = StyleSheet.create({label: {flex: 1, gap: 4}});
