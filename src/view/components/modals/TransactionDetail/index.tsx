/*
 * Assembles the sheet for one card transaction from top to bottom: heading, amount, state, cash
 * back, date and help. The wording of state, cash back and date is worked out by the functions in
 * transactionTexts, which return null or an empty list when there is nothing to say, and the row
 * is then left out. Help is offered for purchases alone. Feature flags control the cash back rows
 * and the partner banner.
 */
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import type {TransactionCashback} from '#/reducers/root/cashback';
import type {Transaction} from '#/reducers/root/transactions';
import {isTransactionPurchase} from '#/selectors/activityFeed/transactionItems';
import {formatDollarsDisplay} from '#/services/format';
import {zodizLink} from '#/services/partnerLinks';
import {Spacing} from '#/view/components/layout/Spacing';
import {TovraPartnerTransactionBanner} from '#/view/components/notices/TovraPartnerTransactionBanner';
import {INSURANCE_CATEGORY} from '#/view/components/rows/FeedItem';
import {ActivityFeedItemDescriptionRow} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';
import {DetailSheet} from '#/view/components/sheetParts/DetailSheet';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useToday} from '#/view/hooks/useToday';
import {CancelSubscription, MerchantContact, TovraContact} from './ContactRows';
import {merchantContacts} from './merchantContacts';
import {TransactionDetailHeader} from './TransactionDetailHeader';
import {describeCashback, describeState, getTransactionDate} from './transactionTexts';

interface TransactionDetailModalProps {
  cancelAction: () => void;
  /** A fee for a cash-like transaction was charged on it. */
  isCashLikeTransaction?: boolean;
  /**
   * Without a transaction the component renders nothing, not even an empty sheet.
   */
  item?: Transaction | null;
  itemCashback?: TransactionCashback | null;
  /** Without it the sheet offers no help of ours. */
  onPressContactTovra?: (transaction: Transaction) => void;
}

/** One card transaction, and the ways to get help with it. */
export function TransactionDetailModal({
  cancelAction,
  isCashLikeTransaction = false,
  item,
  itemCashback,
  onPressContactTovra,
}: TransactionDetailModalProps) {
  // Both hooks have to stay above the early return, since React needs the same hooks on each
  // render, whether or not there is an item.
  const isCashbackShown = Boolean(useFeatureFlag('ACTIVITY_FEED_CASHBACK'));
  const today = useToday();
  if (!item) return null;

  const state = describeState(item);
  // An empty list stands for a flag that is off as well as for missing data, so the mapping below
  // needs no further check. Each entry has its own header text, which serves as the key.
  const cashback = isCashbackShown && itemCashback ? describeCashback(itemCashback) : [];
  const date = getTransactionDate(item, today);
  return (
    <DetailSheet
      cancelAction={cancelAction}
      testID="transactionDetailModal"
      trackingLocation="transaction-detail-modal"
    >
      <TransactionDetailHeader transaction={item} />
      <AmountRow transaction={item} />
      {state && <ActivityFeedItemDescriptionRow {...state} />}
      {cashback.map(earned => (
        <ActivityFeedItemDescriptionRow key={earned.headerText} {...earned} />
      ))}
      {date && <ActivityFeedItemDescriptionRow body={date} />}
      {isCashLikeTransaction && <ActivityFeedItemDescriptionRow body={copy.cashLikeTransaction} />}
      {isTransactionPurchase(item) && (
        <HelpRows onPressContactTovra={onPressContactTovra} transaction={item} />
      )}
    </DetailSheet>
  );
}

/**
 * The sign is turned for display: an amount of -40 is shown as 40 in dark gray, and one of 25 goes
 * to the formatter as -25 and is green. The color depends on the stored amount, not on the negated
 * one.
 */
function AmountRow({transaction: {amount, merchantCategoryCode}}: {transaction: Transaction}) {
  const hasPartners = Boolean(useFeatureFlag('SHOW_TOVRA_PARTNERS'));
  return (
    <ModalRow thin verticalizeContent>
      <Text color={amount > 0 ? 'green' : 'darkGray'} size="xxl" weight="thin">
        {formatDollarsDisplay(-amount)}
      </Text>
      {hasPartners && merchantCategoryCode === INSURANCE_CATEGORY && (
        <>
          <Spacing top={2} />
          <TovraPartnerTransactionBanner {...banner} />
        </>
      )}
    </ModalRow>
  );
}

/**
 * The same for each transaction, so it is built once when the module loads, including the link.
 */
const banner = {
  promoType: 'modalBanner',
  screen: 'home',
  trackingEvent: analyticsEvents.ZODIZ.HOME_MODAL_BANNER_CLICKED,
  trackingEventMessage: {
    location: 'home-page-transaction-feed-modal-banner',
    trigger: 'zodiz-check-for-savings-with-just-a-few-taps',
  },
  zodizLink: zodizLink('dashboard_activity_feed_modal_yellow', 'overpaying'),
};

interface HelpRowsProps extends Pick<TransactionDetailModalProps, 'onPressContactTovra'> {
  transaction: Transaction;
}

/**
 * The row for contacting Tovra needs a handler and a transaction that isn't under dispute. The
 * merchant's row is shown either way.
 */
function HelpRows({onPressContactTovra, transaction}: HelpRowsProps) {
  // The empty object stands in for an unknown brand. It yields no cancellation address, and the
  // merchant row then falls back to its general article.
  const brandDetails = transaction.brandDetails ?? {};
  // Only the cancellation address is used here; MerchantContact works out the others itself from
  // the same details.
  const {cancellation} = merchantContacts(brandDetails);
  return (
    <>
      {cancellation && (
        <CancelSubscription
          address={cancellation}
          merchantName={brandDetails.name ?? transaction.sanitizedMerchantName}
        />
      )}
      <MerchantContact brandDetails={brandDetails} />
      {onPressContactTovra && !transaction.isDispute && (
        <TovraContact onPress={() => onPressContactTovra(transaction)} />
      )}
    </>
  );
}
