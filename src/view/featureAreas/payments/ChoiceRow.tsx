import {StyleSheet, View} from 'react-native';
import {CardRow, type CardRowProps} from '#/view/components/atoms/CardRow';
import {Text} from '#/view/components/atoms/Text';

interface ChoiceRowProps
  extends Pick<CardRowProps, 'margin' | 'onPress' | 'padding' | 'testID' | 'withBorder'> {
  label: string;
  value: string;
}

/** A row of the form whose value is chosen on a sheet. */
export const ChoiceRow = ({label, value, ...row}: ChoiceRowProps) => (
  <CardRow padding={[2.5, 1.5]} {...row}>
    <Text color="darkGray" weight="thick">
      {label}
    </Text>
    <View style={styles.value}>
      <Text align="right" color="blue" ellipsizeMode="middle" numberOfLines={1} weight="thick">
        {value}
      </Text>
    </View>
  </CardRow>
);

const styles = StyleSheet.create({value: {flex: 1, marginLeft: 16}});
