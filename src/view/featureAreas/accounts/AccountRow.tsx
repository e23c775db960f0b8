import {StyleSheet} from 'react-native';
import {getAccountName} from '#/selectors/getAccountName';
import {isBalanceKnown, type LinkedAccount} from '#/selectors/linkedAccounts';
import {Touchable} from '#/view/components/buttons/Touchable';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {AccountBalance} from './AccountBalance';

interface AccountRowProps {
  account: LinkedAccount;
  loading: boolean;
  onPress: () => void;
  trackingLocation: string;
  valueTestID: string;
}

/** One account of a category. Pressing it opens its details. */
export function AccountRow({account, loading, onPress, trackingLocation, valueTestID}: AccountRowProps) {
  const {connection, lastFour, userSetName} = account;
  const name = <LabelText text={getAccountName(userSetName, connection.institutionName, lastFour)} />;
  // Beside a button of its own the row can't be one.
  const isPressable = isBalanceKnown(account);
  return (
    <CardRow
      label={
        isPressable ? (
          name
        ) : (
          <Touchable hitSlop={10} onPress={onPress} style={styles.name}>
            {name}
          </Touchable>
        )
      }
      loading={loading}
      onPress={isPressable && !loading ? onPress : undefined}
      padding={[2, 1.5]}
      value={<AccountBalance account={account} testID={valueTestID} trackingLocation={trackingLocation} />}
      withBorder
    />
  );
}

const styles = StyleSheet.create({name: {flexShrink: 1}});
