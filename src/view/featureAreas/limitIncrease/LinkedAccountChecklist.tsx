import {StyleSheet, View} from 'react-native';
import {type LinkedAccount, shortNameOf} from '#/selectors/linkedAccounts';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

/** The accounts that the decision will look at. */
export const LinkedAccountChecklist = ({accounts}: {accounts: readonly LinkedAccount[]}) => (
  <View style={styles.list}>
    {accounts.map((account, index) => (
      <View key={account.id} style={[styles.row, index > 0 && styles.ruled]}>
        <Text numberOfLines={1} style={styles.name}>
          {shortNameOf(account)}
        </Text>
        <FontIcon color="green" iconName="ic_check" size="small" />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {borderColor: theme.colors.lighterGrayEEE, borderRadius: 8, borderWidth: 1},
  name: {flex: 1},
  row: {alignItems: 'center', flexDirection: 'row', gap: 16, marginHorizontal: 16, paddingVertical: 12},
  ruled: {borderTopColor: theme.colors.lightestGray, borderTopWidth: 2},
});
