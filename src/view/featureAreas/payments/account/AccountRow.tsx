import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';

interface AccountRowProps extends Pick<TouchableProps, 'accessibilityState'> {
  /** Tags and whatever else stands under the name. */
  children: ReactNode;
  label: string;
  onPress?: () => void;
}

/** A bank account that can't be chosen now. */
export function AccountRow({children, label, onPress, ...props}: AccountRowProps) {
  const row = (
    <ModalRow thin verticalizeContent>
      <Text style={styles.label} weight="thick">
        {label}
      </Text>
      <View style={styles.tags}>{children}</View>
    </ModalRow>
  );
  return onPress ? (
    <Touchable {...rowFeedback} {...props} onPress={onPress}>
      {row}
    </Touchable>
  ) : (
    row
  );
}

const styles = StyleSheet.create({
  label: {maxWidth: '100%'},
  tags: {flexDirection: 'row', gap: 8, marginTop: 4},
});
