/*
 * Chooses the content of the sheet behind a feed item, first by the item's source and then, for
 * transactions, by the modal name configured for its type. The choice is made in two steps because
 * fees, credits and purchases all come as transactions. Each sheet gets the same cancelAction, so
 * closing stays with the owner of the modal. Only the purchase sheet reads the store here, and it
 * can give way to the dispute sheet.
 */
import {activateModal} from '#/actions/creators';
import {activityFeedItemConfig} from '#/constants/activityFeed';
import {ModalName} from '#/constants/modalNames';
import type {Transaction} from '#/reducers/root/transactions';
import type {ActivityFeedItem, TransactionItem} from '#/selectors/activityFeed/types';
import {cashbackOfTransactionSelector} from '#/selectors/cashback';
import {hasCashLikeFeeSelector} from '#/selectors/transactions';
import {TransactionDetailModal} from '#/view/components/modals/TransactionDetail';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {CardLinkedOfferAuthEventDetails} from './sheets/CardLinkedOfferAuthEventDetails';
import {CashbackEarningsDetail} from './sheets/CashbackEarningsDetail';
import {FeeDetail} from './sheets/FeeDetail';
import {PaymentOrCreditDetail} from './sheets/PaymentOrCreditDetail';
import {StatementSummary} from './sheets/StatementSummary';

interface SheetProps {
  cancelAction: () => void;
  item: ActivityFeedItem;
}

/** What the sheet of an item says. */
export function ActivityFeedSheet({cancelAction, item}: SheetProps) {
  // Each case narrows the item to its own kind of record. There is no default, so a new source
  // needs a case here.
  switch (item.source) {
    case 'transaction':
      return <TransactionSheet cancelAction={cancelAction} item={item} />;
    case 'payment':
      return <PaymentOrCreditDetail cancelAction={cancelAction} item={item.record} />;
    // Takes no item: older statements lead to their document, so only the latest one comes this
    // far.
    case 'statement':
      return <StatementSummary cancelAction={cancelAction} />;
    case 'earnings':
      return <CashbackEarningsDetail cancelAction={cancelAction} earnings={item.record} />;
    case 'offer':
      return <CardLinkedOfferAuthEventDetails cancelAction={cancelAction} {...item.record} />;
    case 'newMember':
      return <FeeDetail activityFeedItem={item} cancelAction={cancelAction} />;
  }
}

function TransactionSheet({cancelAction, item}: SheetProps & {item: TransactionItem}) {
  switch (activityFeedItemConfig[item.type].modalName) {
    case ModalName.fees:
      return <FeeDetail activityFeedItem={item} cancelAction={cancelAction} />;
    // A payment or credit that comes as a transaction shares its sheet with the items whose source
    // is payment.
    case ModalName.paymentOrCreditDetail:
      return <PaymentOrCreditDetail cancelAction={cancelAction} item={item.record} />;
    // Whatever is neither a fee nor a payment or credit is shown as a purchase.
    default:
      return <PurchaseSheet cancelAction={cancelAction} transaction={item.record} />;
  }
}

interface PurchaseSheetProps extends Pick<SheetProps, 'cancelAction'> {
  transaction: Transaction;
}

/**
 * A component of its own, so that the hooks below run only when a purchase is shown.
 */
function PurchaseSheet({cancelAction, transaction}: PurchaseSheetProps) {
  const dispatch = useAppDispatch();
  const cashback = useAppSelector(state => cashbackOfTransactionSelector(state, transaction));
  const hasCashLikeFee = useAppSelector(state => hasCashLikeFeeSelector(state, transaction));
  // Closes this sheet first and opens the dispute from a timer. The closure holds the transaction,
  // so the dispatch does not depend on this component still being mounted.
  const openDispute = () => {
    cancelAction();
    // The next sheet waits until this one is gone.
    setTimeout(() => dispatch(activateModal({modalName: ModalName.transactionDispute, data: {transaction}})));
  };
  return (
    <TransactionDetailModal
      cancelAction={cancelAction}
      isCashLikeTransaction={hasCashLikeFee}
      item={transaction}
      itemCashback={cashback}
      onPressContactTovra={openDispute}
    />
  );
}
