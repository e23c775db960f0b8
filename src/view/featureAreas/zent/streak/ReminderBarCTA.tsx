import {StyleSheet, View} from 'react-native';
import {FontIcon} from '#/view/components/atoms/FontIcon';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import {useSafeAreaInsets} from '#/view/components/safeArea';
import theme from '#/view/styles/theme';

interface ReminderBarCTAProps {
  onPress: () => void;
  text: string;
  title: string;
}

/** The foot of a sheet that leads to what the member can do next. */
export function ReminderBarCTA({onPress, text, title}: ReminderBarCTAProps) {
  const insets = useSafeAreaInsets();
  return (
    <Touchable onPress={onPress} style={[styles.band, {paddingBottom: 16 + insets.bottom}]}>
      <View style={styles.title}>
        <Text color="white" weight="thick">
          {title}
        </Text>
        <FontIcon color="white" iconName="ic_caret_right" size="small" />
      </View>
      <Text color="white">{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {backgroundColor: theme.colors.black, gap: 4, paddingHorizontal: 24, paddingTop: 16},
  title: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
});
