/*
 * Shows a card with one total for assets and one for debt. The sums and the loading flag come from
 * the store, but the notes beside the labels are worked out from the accounts prop. The caller
 * must therefore pass the same accounts that the totals cover, or a note would speak of another
 * sum.
 */
import {tovraTypes} from '#/constants/institutions';
import {copy} from '#/copy/copy';
import {
  assetsAndDebtTotalsSelector,
  isLoadingAccountsSelector,
  type LinkedAccount,
} from '#/selectors/linkedAccounts';
import {formatDollarsDisplay} from '#/services/format';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {getBalanceColor, noteOnTotal} from './balances';
import {NotedLabel} from './NotedLabel';

/** What the member has and owes, over all visible accounts. */
export function Summary({accounts}: {accounts: readonly LinkedAccount[]}) {
  // Only assets get their color from the amount: -5 is firePink, 0 is green. Debt stays gray
  // whatever it is.
  const {assets, debt} = useAppSelector(assetsAndDebtTotalsSelector);
  const loading = useAppSelector(isLoadingAccountsSelector);
  // Looks at one type at a time, so an unknown balance among the debts puts no note on the assets.
  // With no account of the type there is no note.
  const noteOn = (type: LinkedAccount['tovraType']) =>
    noteOnTotal(accounts.filter(({tovraType}) => tovraType === type));
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header" text={copy.accounts.summary} />}
        padding={[2, 1.5]}
        withBorder
      />
      <CardRow
        label={<NotedLabel note={noteOn(tovraTypes.ASSET)} text={copy.accounts.assets} />}
        loading={loading}
        padding={[2, 1.5]}
        value={
          <Text color={getBalanceColor(assets)} testID="totalAssets" weight="thick">
            {formatDollarsDisplay(assets)}
          </Text>
        }
        withBorder
      />
      <CardRow
        label={<NotedLabel note={noteOn(tovraTypes.DEBT)} text={copy.accounts.debt} />}
        loading={loading}
        padding={[2, 1.5]}
        value={
          <Text color="gray" testID="totalDebt" weight="thick">
            {formatDollarsDisplay(debt)}
          </Text>
        }
      />
    </Card>
  );
}
