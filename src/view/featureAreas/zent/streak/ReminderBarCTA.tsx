/*
 * Draws a pressable band with a title, a caret and a line of text, and stretches it over the space
 * that the sheet keeps below its content.
 */
import {StyleSheet, View} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {useSheetFoot} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface ReminderBarCTAProps {
  href?: string;
  onPress: () => void;
  text: string;
  title: string;
}

/** The foot of a sheet, down to the window's edge. It leads to what the member can do next. */
export function ReminderBarCTA({href, onPress, text, title}: ReminderBarCTAProps) {
  const {bottom} = useSafeAreaInsets();
  // The negative margin takes back the height that useSheetFoot gives, and the padding keeps the
  // text clear of the inset at the window's edge. With a bottom inset of 34 the padding is 50.
  const foot = {marginBottom: -useSheetFoot(), paddingBottom: 16 + bottom};
  return (
    <Touchable href={href} onPress={onPress} style={[styles.band, foot]}>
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
