import {StyleSheet, View} from 'react-native';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {CardRow, type CardRowProps} from '#/view/components/rows/CardRow';

/** A row of the settings, lower than those of other cards. */
export const ListRow = (props: CardRowProps) => <CardRow padding={[2, 1.5]} {...props} />;

/** Ends a row that leads further. Its tip stands where the values of other rows end. */
export const Caret = () => (
  <View style={styles.caret}>
    <PressableIcon color="gray" iconName="ic_caret_right" size="small" />
  </View>
);

const styles = StyleSheet.create({caret: {marginRight: -5}});
