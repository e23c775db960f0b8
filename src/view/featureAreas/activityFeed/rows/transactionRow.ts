import {ActivityFeedTypes} from '#/constants/activityFeed';
import {disputeStatuses, TransactionTypeId} from '#/constants/transactions';
import {copy} from '#/copy/copy';
import {transactionName} from '#/copy/transactionNames';
import type {Transaction} from '#/reducers/root/transactions';
import {changeOfFee} from '#/selectors/activityFeed/transactionItems';
import type {TransactionItem} from '#/selectors/activityFeed/types';
import {formatCreditAmount, formatDollarsDisplay} from '#/services/format';
import type {FeedRow} from '#/view/components/rows/FeedItem';
import {getTimestamp} from './timestamps';
import {type BySign, cashLikeFeeLook, transactionLooks} from './transactionLooks';

const {status, type} = copy.transaction;

/** The rate is a text such as "1.25%"; without one there is no tag. */
export function transactionRow(
  {record: transaction, type: feedType}: TransactionItem,
  today: Date,
  cashbackRate?: string,
): Omit<FeedRow, 'id'> {
  const {amount, brandDetails, isCashLikeTransactionFee, isPending, transactionDate} = transaction;
  const look = isCashLikeTransactionFee ? cashLikeFeeLook : lookOf(transaction);
  const isCredit = amount > 0;
  const isPendingPayment = isPending && feedType === ActivityFeedTypes.PAYMENT_OR_CREDIT;
  const hasLogo = !isCashLikeTransactionFee && feedType !== ActivityFeedTypes.RETURNED_PURCHASE;
  const state = mapSubtext(transaction);
  return {
    title: mapTitle(transaction),
    subtitle: getTimestamp(transactionDate, today),
    value: isCredit ? formatCreditAmount(amount) : formatDollarsDisplay(Math.abs(amount)),
    highlightValueText: isCredit,
    valueSubtext: state ?? cashbackRate,
    valueSubtextAsTag: state === null,
    icon: isPendingPayment ? 'ic_dollar' : (bySign(look?.icon, amount >= 0) ?? transaction.icon),
    iconBackgroundColor: isPendingPayment ? 'lightestGreen' : bySign(look?.disc, amount >= 0),
    image: hasLogo ? brandDetails?.logoUrl : null,
    merchantCategoryCode: transaction.merchantCategoryCode,
  };
}

/** A merchant's name, else what kind of transaction it is, else whatever the card network says. */
export function mapTitle(transaction: Transaction): string {
  const {amount, brandDetails, description, sanitizedMerchantName, transactionTypeId, vendor} = transaction;
  if (transaction.isCashLikeTransactionFee) {
    return amount > 0 ? type.cashLikeTransactionFeeReversal : type.cashLikeTransactionFee;
  }

  const merchant = brandDetails?.name ?? sanitizedMerchantName ?? (vendor && sanitized(vendor));
  if (merchant != null) return merchant;

  switch (transactionTypeId) {
    case TransactionTypeId.LATE_PAYMENT_FEE:
    case TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT:
      return type[`latePaymentFee${changeOfFee(description, 'Adjustment', 'Reversal')}`];
    case TransactionTypeId.RETURNED_PAYMENT_FEE:
      return type[`returnedPaymentFee${changeOfFee(description, 'Adjustment', 'Reversal')}`];
    case TransactionTypeId.REFUND:
    case TransactionTypeId.RETURN:
      return acceptorOf(transaction);
    default:
      return transactionName(transactionTypeId, amount > 0) ?? acceptorOf(transaction);
  }
}

/** Some acceptors say no more than their country. */
function acceptorOf({acceptorNameAndLocation: acceptor, description}: Transaction): string {
  if (acceptor == null) return type.default;
  return sanitized(acceptor === 'USA' ? (description ?? acceptor) : acceptor);
}

/** The state of a transaction that is not simply posted. */
export function mapSubtext({
  disputeStatus,
  isDispute,
  isPending,
  transactionTypeId,
}: Transaction): string | null {
  if (isDispute) return disputeStatus === disputeStatuses.inProgress ? status.activeDispute : status.disputed;
  if (isPending) return status.pending;
  if (transactionTypeId === TransactionTypeId.RETURN) return type.return;
  const isProvisional =
    transactionTypeId === TransactionTypeId.PROVISIONAL_CREDIT_FOR_DISPUTE ||
    transactionTypeId === TransactionTypeId.PROVISIONAL_CREDIT_FOR_INTEREST;
  return isProvisional ? type.provisional : null;
}

const lookOf = ({transactionTypeId}: Transaction) =>
  transactionTypeId === null ? undefined : transactionLooks[transactionTypeId];

const bySign = <Value extends string>(value: BySign<Value> | undefined, isCredit: boolean) =>
  typeof value === 'object' ? value[isCredit ? 1 : 0] : value;

/** The card network sends tabs and line breaks. */
const sanitized = (text: string) => text.replace(/\s/g, ' ');
