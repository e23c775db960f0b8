import {StyleSheet, View} from 'react-native';
import {commonTexts} from '#/copy/common';
import {Text} from '#/view/components/text/Text';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import {useLongWait} from '#/view/hooks/useLongWait';

/** Stands by what shows while a page loads, and says after a while what may hold it up. */
export function LongWaitHint() {
  const hint = useLongWait() && commonTexts.slowPage;
  useAnnouncement(hint);
  return (
    <View accessibilityLiveRegion="polite">
      {hint && (
        <Text align="center" color="gray" style={styles.hint}>
          {hint}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({hint: {padding: 16}});
