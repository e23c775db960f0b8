import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Text} from '#/view/components/text/Text';
import type {ColorName} from '#/view/styles/theme';

const icons: readonly [name: string, background: ColorName][] = [
  ['thumbs-up', 'lightestBlue'],
  ['ic_dollar', 'lightGreen'],
  ['ic_bag', 'lightYellow'],
  ['ic_fork', 'lightOrange'],
];

/** Says what merchant offers are, while there are none. */
export const DoshEmptyState = () => (
  <View style={styles.content}>
    <View style={styles.icons}>
      {icons.map(([iconName, background], index) => (
        <View key={iconName} style={index > 0 && styles.overlapping}>
          <PressableIcon
            backgroundColor={background}
            backgroundSize="large"
            color="black"
            iconName={iconName}
            size="xs"
          />
        </View>
      ))}
    </View>
    <Text align="center" weight="thick">
      {copy.perks.dosh.description}
    </Text>
    <Text align="center" color="gray" size="small">
      {copy.perks.dosh.subdescription}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingTop: 34, paddingBottom: 18},
  icons: {flexDirection: 'row', marginBottom: 8},
  overlapping: {marginLeft: -16},
});
