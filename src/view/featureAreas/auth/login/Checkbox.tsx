import {StyleSheet} from 'react-native';
import {commonTexts} from '#/copy/common';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Text} from '#/view/components/text/Text';
import type {ColorName} from '#/view/styles/theme';

interface CheckboxProps {
  checked: boolean;
  color?: ColorName;
  label: string;
  onPress: () => void;
  testID: string;
}

export const Checkbox = ({checked, color = 'blue', label, onPress, testID}: CheckboxProps) => (
  <Touchable
    accessibilityLabel={commonTexts.controls.toggle(label, checked)}
    accessibilityRole="checkbox"
    accessibilityState={{checked}}
    hitSlop={10}
    onPress={onPress}
    style={styles.row}
    testID={testID}
  >
    <FontIcon
      color={color}
      iconName={checked ? 'ic_circle_check_knockout' : 'ic_circle_empty'}
      testID={`${checked ? 'checked' : 'unchecked'}_${testID}`}
    />
    <Text>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({row: {alignItems: 'center', flexDirection: 'row', gap: 8}});
