import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import type {LinkedAccount} from '#/selectors/linkedAccounts';
import {Tag} from '#/view/components/rows/Tag';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {AccountBalance} from './AccountBalance';

interface AccountFactsProps {
  account: LinkedAccount;
  cancelAction: () => void;
}

/** What a bank tells of an account. */
export const AccountFacts = ({account, cancelAction}: AccountFactsProps) => (
  <>
    <ModalRow style={styles.head} thin verticalizeContent>
      <ModalTitle testID="accountDetailsInstitutionName">
        {account.connection.institutionName ?? copy.accounts.notLinked}
      </ModalTitle>
      {account.depositoryType && <Tag color="gray" text={account.depositoryType} />}
    </ModalRow>
    <ModalRow thin>
      <Text color="gray" numberOfLines={1} style={styles.label}>
        {copy.accounts.balance}
      </Text>
      <AccountBalance
        account={account}
        cancelAction={cancelAction}
        size="large"
        testID="accountDetailsBalance"
        trackingLocation="account-details"
      />
    </ModalRow>
    {account.lastFour !== '' && (
      <ModalRow thin>
        <Text color="gray" numberOfLines={1} style={styles.label}>
          {copy.accounts.account}
        </Text>
        <Text color="gray" testID="accountDetailsLastFour">
          {account.lastFour}
        </Text>
      </ModalRow>
    )}
  </>
);

const styles = StyleSheet.create({head: {gap: 8}, label: {flex: 1}});
