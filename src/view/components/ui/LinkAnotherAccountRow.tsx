import {StyleSheet, View} from 'react-native';
import type {OpenAggregatorWidgetArguments} from '#/actions/creators';
import {copy} from '#/copy/copy';
import {LinkText} from '#/view/components/atoms/LinkText';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import {trackedPress} from '#/view/components/atoms/trackedPress';

interface LinkAnotherAccountRowProps {
  handleOpenAggregatorWidget: (args: OpenAggregatorWidgetArguments) => void;
}

/** Asks for the banks that a member's other income goes to. */
export const LinkAnotherAccountRow = ({handleOpenAggregatorWidget}: LinkAnotherAccountRowProps) => (
  <View style={styles.row}>
    <Text size="small">{copy.limitIncrease.addMoreAccounts.moreAccounts}</Text>
    <Touchable
      accessibilityRole="link"
      hitSlop={12}
      onPress={trackedPress({location: 'obl-add-more-accounts', trigger: 'link-another-account'}, () =>
        handleOpenAggregatorWidget({createNewAggregatorConnection: true}),
      )}
    >
      <LinkText size="small">{copy.limitIncrease.addMoreAccounts.linkAnother}</LinkText>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    justifyContent: 'space-between',
  },
});
