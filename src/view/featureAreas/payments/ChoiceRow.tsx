import {StyleSheet, View} from 'react-native';
import {CardRow, type CardRowProps} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useWordWidth} from '#/view/hooks/useWordWidth';

interface ChoiceRowProps
  extends Pick<CardRowProps, 'margin' | 'onPress' | 'padding' | 'testID' | 'withBorder'> {
  label: string;
  value: string;
}

/** A row of the form whose value is chosen on a sheet. */
export const ChoiceRow = ({label, value, ...row}: ChoiceRowProps) => (
  <CardRow padding={[2.5, 1.5]} {...row}>
    <View style={styles.row}>
      <Text color="darkGray" weight="thick">
        {label}
      </Text>
      <View style={[styles.value, useWordWidth(80)]}>
        <Text align="right" color="blue" ellipsizeMode="middle" numberOfLines={1} weight="thick">
          {value}
        </Text>
      </View>
    </View>
  </CardRow>
);

const styles = StyleSheet.create({
  row: {columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', width: '100%'},
  /** Large texts put it under the label. */
  value: {flex: 1},
});
