/*
 * Greets the member with a picture, a title and a description. It takes no props and reads no
 * state, so its content is fixed when the module loads. The empty alt leaves the message to the
 * text beside the picture.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {FeatureCard} from '#/view/components/rows/FeatureCard';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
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
