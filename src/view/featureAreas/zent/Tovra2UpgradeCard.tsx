/*
 * Draws a disabled card for an upgrade that is still to come: a picture, a row with a lock and a
 * "coming soon" tag, a title and a description. It has no state and no props, and nothing in it
 * can be pressed.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {FeatureCard} from '#/view/components/rows/FeatureCard';
import {Tag} from '#/view/components/rows/Tag';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/**
 * Read once, when the module loads.
 */
const {description, title} = copy.zent.upgradeToTwo;

/** A better card that members of the first programme may get one day. */
export const Tovra2UpgradeCard = () => (
  <FeatureCard
    disabled
    image={<CustomImage alt="" height={135} source={IMAGE_SOURCES.zentUpgradeCard} width={59} />}
    label={
      <View style={styles.label}>
        <View style={styles.tag}>
          <FontIcon color="gray" iconName="ic_lock-2" size="small" />
          <Tag color="gray" text={copy.comingSoon} />
        </View>
        <Text accessibilityRole="header" weight="thick">
          {title}
        </Text>
        <Text color="gray" size="small">
          {description}
        </Text>
      </View>
    }
  />
);

/**
 * 'flex-start' keeps the row of lock and tag at the left and only as wide as its content.
 */
const styles = StyleSheet.create({
  label: {alignItems: 'flex-start', flex: 1, gap: 8},
  tag: {alignItems: 'center', flexDirection: 'row', gap: 8},
});
