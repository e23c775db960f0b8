import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Toggle} from '#/view/components/fields/Toggle';
import {Text} from '#/view/components/text/Text';
import type {StepProps} from '../StepButtons';

interface PayAtLeastMinimumToggleProps extends Pick<StepProps, 'tracking'> {
  isActive: boolean;
  onPress: () => void;
}

const label = copy.autopay.customAmount.payAtLeastMinimum;

export const PayAtLeastMinimumToggle = ({isActive, onPress, tracking}: PayAtLeastMinimumToggleProps) => (
  <View style={styles.row}>
    <Text aria-hidden color="blue" size="small" weight="thick">
      {label}
    </Text>
    <Toggle
      accessibilityLabel={label}
      active={isActive}
      onPress={onPress}
      testID="PayAtLeastMinimumToggle"
      tracking={{
        entryPoint: tracking.entryPoint,
        location: 'CustomAmountInputView',
        trigger: 'pay_at_least_minimum_toggle_pressed',
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', marginTop: 24},
});
