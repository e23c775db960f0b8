/*
 * Renders a plain list of account names for the sheets about removal.
 */
import {StyleSheet, View} from 'react-native';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import type {RemovedAccount} from './removalGroups';

interface AccountsListProps {
  accounts: readonly RemovedAccount[];
  institutionName: string;
}

/** Names each account of a bank in a line of its own. */
export const AccountsList = ({accounts, institutionName}: AccountsListProps) => (
  <View style={styles.list}>
    {accounts.map(account => (
      <ModalBodyText key={account.id}>{nameOf(account, institutionName)}</ModalBodyText>
    ))}
  </View>
);

/**
 * With no name set by the user, "Rent" and 0101 give "Rent - 0101"; with no nickname either, the
 * bank's name stands in. An empty userSetName also leads to the bank's name.
 */
const nameOf = ({lastFour, nickname, userSetName}: RemovedAccount, institutionName: string) =>
  `${(userSetName ?? nickname) || institutionName} - ${lastFour}`;

const styles = StyleSheet.create({list: {gap: 8}});
