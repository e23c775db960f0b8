import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import {trackedPress} from '#/view/components/atoms/trackedPress';

const texts = copy.limitIncrease.addMoreAccounts;

/** Asks for the banks that a member's other income goes to. */
export const LinkAnotherAccountRow = ({onPress}: {onPress: () => void}) => (
  <View style={styles.row}>
    <Text color="gray" size="small" style={styles.question}>
      {texts.moreAccounts}
    </Text>
    <Touchable accessibilityRole="link" hitSlop={12} onPress={trackedPress(tracking, onPress)}>
      <Text color="blue" size="small" weight="thick">
        {texts.linkAnother}
      </Text>
    </Touchable>
  </View>
);

const tracking = {location: 'obl-add-more-accounts', trigger: 'link-another-account'};

const styles = StyleSheet.create({
  question: {flexShrink: 1},
  row: {flexDirection: 'row', gap: 16, justifyContent: 'space-between'},
});
