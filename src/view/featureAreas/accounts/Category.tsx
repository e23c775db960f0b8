import {type TovraCategory, tovraCategories} from '#/constants/institutions';
import {copy} from '#/copy/copy';
import {type LinkedAccount, totalOf} from '#/selectors/linkedAccounts';
import {formatDollarsDisplay} from '#/services/format';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {AccountRow} from './AccountRow';
import {getBalanceColor, noteOnTotal} from './balances';
import {NotedLabel} from './NotedLabel';

interface CategoryProps {
  accounts: readonly LinkedAccount[];
  category: TovraCategory;
  loading: boolean;
  onPressAccount: (account: LinkedAccount) => void;
  trackingLocation: string;
}

/** One kind of accounts, with their total. */
export function Category({accounts, category, loading, onPressAccount, trackingLocation}: CategoryProps) {
  if (accounts.length === 0 && !loading) return null;
  const total = totalOf(accounts);
  const isAsset = category === tovraCategories.CASH || category === tovraCategories.INVESTMENTS;
  return (
    <Card>
      <CardRow
        label={
          <HeaderLabelText
            accessibilityRole="header"
            testID={category}
            text={copy.accounts.categories[category]}
          />
        }
        padding={[2, 1.5]}
        withBorder
      />
      {accounts.map((account, index) => (
        <AccountRow
          account={account}
          // The member's own card and the row for no account share an id, but never a card.
          key={account.id}
          loading={loading}
          onPress={() => onPressAccount(account)}
          trackingLocation={trackingLocation}
          valueTestID={`${category}Account${index}`}
        />
      ))}
      <CardRow
        label={<NotedLabel note={loading ? undefined : noteOnTotal(accounts)} text={copy.total} />}
        loading={loading}
        padding={[2, 1.5]}
        value={
          <Text color={isAsset ? getBalanceColor(total) : 'gray'} weight="thick">
            {formatDollarsDisplay(total)}
          </Text>
        }
      />
    </Card>
  );
}
