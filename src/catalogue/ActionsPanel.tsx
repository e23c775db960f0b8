import {useSyncExternalStore} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {actionLog} from './actions';

/** What the story has reported since it was opened. */
export function ActionsPanel() {
  const lines = useSyncExternalStore(actionLog.subscribe, actionLog.getLines, actionLog.getLines);
  return (
    <View accessibilityLabel="Actions" role="log" style={styles.panel}>
      <ScrollView contentContainerStyle={styles.lines}>
        {lines.length === 0 && (
          <Text color="gray" size="small">
            What the story reports shows here.
          </Text>
        )}
        {lines.map((line, index) => (
          <Text key={lines.length - index} numberOfLines={3} size="small">
            {line}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: {gap: 4, padding: 16},
  panel: {
    backgroundColor: theme.colors.lightestGray2,
    borderColor: theme.colors.lighterGrayEEE,
    borderTopWidth: 1,
    height: 120,
  },
});
