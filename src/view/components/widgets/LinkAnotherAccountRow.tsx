import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Link} from '#/view/components/buttons/Link';
import {Text} from '#/view/components/text/Text';

const texts = copy.limitIncrease.addMoreAccounts;

/** Asks for the banks that a member's other income goes to. */
export const LinkAnotherAccountRow = ({onPress}: {onPress: () => void}) => (
  <View style={styles.row}>
    <Text color="gray" size="small" style={styles.question}>
      {texts.moreAccounts}
    </Text>
    <Link onPress={onPress} tracking={tracking}>
      <Text color="blue" size="small" weight="thick">
        {texts.linkAnother}
      </Text>
    </Link>
  </View>
);

const tracking = {location: 'obl-add-more-accounts', trigger: 'link-another-account'};

const styles = StyleSheet.create({
  question: {flexShrink: 1},
  row: {flexDirection: 'row', gap: 16, justifyContent: 'space-between'},
});
