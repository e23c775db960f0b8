import {StyleSheet, View} from 'react-native';
import {FontIcon, type FontIconProps} from '#/view/components/icons/FontIcon';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';

interface MFAOptionProps {
  iconName: FontIconProps['iconName'];
  onPress: () => void;
  text: string;
  withBorder?: boolean;
}

/** One way for the code to reach the member. */
export const MFAOption = ({iconName, onPress, text, withBorder = true}: MFAOptionProps) => (
  <CardRow
    label={
      <View style={styles.label}>
        <View style={styles.icon}>
          <FontIcon color="blue" iconName={iconName} size="small" />
        </View>
        <Text color="darkGray" style={styles.text}>
          {text}
        </Text>
      </View>
    }
    margin={NONE}
    onPress={onPress}
    padding={ROW_PADDING}
    value={<FontIcon color="lightGray" iconName="ic_caret_right" size="small" />}
    withBorder={withBorder}
  />
);

const NONE = [0];
const ROW_PADDING = [2.5, 1.5];

const styles = StyleSheet.create({
  icon: {width: 24},
  label: {alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 16},
  text: {flexShrink: 1},
});
