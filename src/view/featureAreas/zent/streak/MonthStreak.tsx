import {ScrollView, StyleSheet, View} from 'react-native';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import type {MonthStreakDisplayItem} from './monthStreak';

interface MonthStreakProps {
  items: readonly MonthStreakDisplayItem[];
  onPress?: () => void;
}

/** The months of the streak side by side. Where they have no room they scroll sideways. */
export function MonthStreak({items, onPress}: MonthStreakProps) {
  // The months come first as they stand there: members who speak to their device call the control by them.
  const accessibilityLabel = [
    items.map(({month}) => month).join(' '),
    ...items.map(({month, state}) => state && `${month} ${state}`),
  ]
    .filter(text => text?.trim())
    .join(', ');
  const months = (
    <ScrollView
      contentContainerStyle={styles.months}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      {items.map((item, index) => (
        <MonthStreakItem key={index} {...item} />
      ))}
    </ScrollView>
  );
  return onPress ? (
    <Touchable accessibilityLabel={accessibilityLabel} onPress={onPress}>
      {months}
    </Touchable>
  ) : (
    <View accessibilityLabel={accessibilityLabel} accessible role="img">
      {months}
    </View>
  );
}

/** One month: how it stands, over its name. */
export const MonthStreakItem = ({icon, iconColor, isCurrent, month}: MonthStreakDisplayItem) => (
  <View style={[styles.month, isCurrent && styles.current]}>
    <FontIcon color={iconColor} iconName={icon} size="medium" />
    {month ? (
      <Text color={isCurrent ? 'black' : 'gray'} numberOfLines={1} size="small" weight="thick">
        {month}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  current: {backgroundColor: theme.colors.lightestGray2},
  month: {alignItems: 'center', borderRadius: 12, flex: 1, gap: 4, minWidth: 44, paddingVertical: 8},
  months: {flexGrow: 1},
  row: {flexGrow: 0, width: '100%'},
});
