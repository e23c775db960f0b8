import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {DoshCardFrame} from './DoshCardFrame';

/** Apologises for offers that could not be loaded. */
export const DoshErrorCard = () => (
  <DoshCardFrame>
    <View style={styles.content}>
      <CustomImage alt="" height={175} source={IMAGE_SOURCES.doshDeactivated} width={175} />
      <Text align="center" size="large" weight="thick">
        {copy.perks.dosh.deactivated}
      </Text>
      <Text align="center">{copy.perks.dosh.error}</Text>
    </View>
  </DoshCardFrame>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 34},
});
