import {CONNECTION_SYNC_STATUSES, tovraTypes} from '#/constants/institutions';
import {copy} from '#/copy/copy';
import {isBalanceKnown, type LinkedAccount} from '#/selectors/linkedAccounts';
import {formatDollarsDisplay} from '#/services/format';
import {Tag} from '#/view/components/rows/Tag';
import {Text, type TextProps} from '#/view/components/text/Text';
import {getBalanceColor} from './balances';
import {RefreshLinkedAccount} from './RefreshLinkedAccount';

interface AccountBalanceProps extends Pick<TextProps, 'size' | 'testID'> {
  account: LinkedAccount;
  /** Closes what would stand over the bank-linking window. */
  cancelAction?: () => void;
  trackingLocation: string;
}

/** What an account holds, or why nobody knows. */
export function AccountBalance({account, cancelAction, trackingLocation, ...look}: AccountBalanceProps) {
  const {balance, connection, tovraType} = account;
  if (connection.status !== CONNECTION_SYNC_STATUSES.good) {
    return connection.aggregatorIdentifier ? (
      <RefreshLinkedAccount
        aggregatorIdentifier={connection.aggregatorIdentifier}
        cancelAction={cancelAction}
        trackingLocation={trackingLocation}
      />
    ) : (
      <Tag color="gray" text={copy.accounts.notLinked} />
    );
  }
  const isKnown = isBalanceKnown(account);
  return (
    <Text
      {...look}
      color={isKnown && tovraType === tovraTypes.ASSET ? getBalanceColor(balance) : 'gray'}
      weight="thick"
    >
      {isKnown ? formatDollarsDisplay(Number(balance)) : copy.emptyPlaceholder}
    </Text>
  );
}
