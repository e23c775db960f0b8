/*
 * Draws one row of the drawer's list, at the fixed height by which the list turns its scroll
 * position into a row number.
 */
import {Platform, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Text} from '#/view/components/text/Text';
import {PICKER_ROW_HEIGHT} from './pickerRows';

interface PickerRowProps {
  id: string;
  isPicked: boolean;
  label: string;
  onPress: () => void;
}

/**
 * On the web the row is no tab stop: the list takes the keys and points to the picked row by its
 * `id`.
 */
export const PickerRow = ({id, isPicked, label, onPress}: PickerRowProps) => (
  <Touchable
    accessibilityState={{selected: isPicked}}
    id={id}
    onPress={onPress}
    style={styles.row}
    {...(Platform.OS === 'web' && {role: 'option', tabIndex: -1})}
  >
    <Text numberOfLines={1}>{label}</Text>
  </Touchable>
);

/**
 * The scroll margin makes a row snap one row height below the top, where the band lies.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    height: PICKER_ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    ...(Platform.OS === 'web' &&
      ({scrollMarginTop: PICKER_ROW_HEIGHT, scrollSnapAlign: 'start'} as ViewStyle)),
  },
});
