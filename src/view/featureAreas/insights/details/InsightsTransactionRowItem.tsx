import {format} from 'date-fns/format';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import type {Transaction} from '#/reducers/root/transactions';
import {formatDollarsDisplay} from '#/services/format';
import {InsightsRow, TitleText, ValueText} from '../widgets/InsightsRow';

interface InsightsTransactionRowItemProps {
  item: Transaction;
  /** The sheet is about one merchant, whose name need not stand in each row. */
  isMerchant: boolean;
  openTransactionDetailModal: (transaction: Transaction) => void;
  showBorder: boolean;
}

/** One purchase of a month. A press opens it. */
export function InsightsTransactionRowItem({
  item,
  isMerchant,
  openTransactionDetailModal,
  showBorder,
}: InsightsTransactionRowItemProps) {
  const {amount, brandDetails, icon, id, sanitizedMerchantName, transactionDate, vendor} = item;
  const name = brandDetails?.name ?? sanitizedMerchantName ?? vendor ?? '';
  const open = () => {
    analyticsEvents.ON_PRESS.record({location: 'insights-transaction-row-item', trigger: id});
    openTransactionDetailModal(item);
  };
  return (
    <InsightsRow
      icon={icon}
      imageUrl={brandDetails?.logoUrl}
      inModal
      onPress={open}
      showBorder={showBorder}
      testID="insightsTransactionFeedItem"
      title={name}
      value={<ValueText testID="insightsTransactionFeedItemValue">{formatDollarsDisplay(-amount)}</ValueText>}
    >
      {!isMerchant && <TitleText testID="insightsTransactionFeedItemTitle">{name}</TitleText>}
      {transactionDate && (
        <TitleText testID="insightsTransactionFeedItemDate">
          {format(transactionDate, MONTH_DAY_FORMAT)}
        </TitleText>
      )}
    </InsightsRow>
  );
}
