import {StyleSheet, View} from 'react-native';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';

interface PressableCardHeaderProps {
  text: string;
  /** Without it there is no more to see. */
  onPress?: () => void;
}

/** Heads a card and leads to its details. */
export const PressableCardHeader = ({onPress, text}: PressableCardHeaderProps) => (
  <CardRow
    label={
      <Text size="large" weight="thick">
        {text}
      </Text>
    }
    onPress={onPress}
    padding={[2, 1.5]}
    value={
      onPress && (
        <View style={styles.caret}>
          <FontIcon color="lightGray" iconName="ic_caret_right" size="small" />
        </View>
      )
    }
    withBorder
  />
);

/** The caret's tip, not its box, ends where the texts do. */
const styles = StyleSheet.create({caret: {marginRight: -5}});
