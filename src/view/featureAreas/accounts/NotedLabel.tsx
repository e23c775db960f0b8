import {StyleSheet, View} from 'react-native';
import {LabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';

/** The name of a row, with a remark under it where there is one. */
export const NotedLabel = ({note, text}: {note?: string; text: string}) => (
  <View style={styles.label}>
    <LabelText numberOfLines={1} text={text} />
    {note && (
      <Text color="gray" size="small" style={styles.note}>
        {note}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({label: {flexShrink: 1}, note: {marginTop: 4}});
