import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Text} from '#/view/components/atoms/Text';
import {trackedPress} from '#/view/components/atoms/trackedPress';

const texts = copy.limitIncrease.addMoreAccounts;

/** Asks for the banks that a member's other income goes to. */
export const LinkAnotherAccountRow = ({onPress}: {onPress: () => void}) => (
  <View style={styles.row}>
    <Text color="gray" size="small" style={styles.question}>
      {texts.moreAccounts}
    </Text>
    <Text color="blue" onPress={trackedPress(tracking, onPress)} size="small" weight="thick">
      {texts.linkAnother}
    </Text>
  </View>
);

const tracking = {location: 'obl-add-more-accounts', trigger: 'link-another-account'};

const styles = StyleSheet.create({
  question: {flexShrink: 1},
  row: {flexDirection: 'row', gap: 16, justifyContent: 'space-between'},
});
