import type {ActivityFeedTypes} from '#/constants/activityFeed';
import type {TransactionTypeId} from '#/constants/transactions';
import type {OfferAuthEvent} from '#/reducers/root/cardLinkedOffers';
import type {StatementFeedEntry} from '#/reducers/root/statements';
import type {Transaction} from '#/reducers/root/transactions';

interface Item<Source extends string, Record> {
  source: Source;
  record: Record;
  /** Unique within the feed, and the same each time the feed is made. */
  id: string;
  type: ActivityFeedTypes;
  /** The moment by which the feed is ordered, in milliseconds; 0 for a record without a date. */
  time: number;
}

export type TransactionItem = Item<'transaction', Transaction>;
export interface StatementItem extends Item<'statement', StatementFeedEntry> {
  isLatest: boolean;
}
export type EarningsItem = Item<'earnings', CashbackEarningsGroup>;
export type OfferItem = Item<'offer', OfferAuthEvent>;
export type PaymentItem = Item<'payment', PaymentDetails>;
export type NewMemberItem = Item<'newMember', NewMemberEvent>;

/**
 * One piece of account activity, whatever its source. What its row shows is worked out when the row is drawn:
 * a long feed is mostly out of sight.
 */
export type ActivityFeedItem =
  TransactionItem | StatementItem | EarningsItem | OfferItem | PaymentItem | NewMemberItem;

/** All cash back that came with one statement. Amounts are dollars. */
export interface CashbackEarningsGroup {
  offersAmount: number;
  rewardsAmount: number;
  /** When the last reward came; null without rewards. */
  rewardsDate: Date | null;
  /** When the last of it came. */
  transactionDate: Date | null;
}

/** A payment, whichever service reports it. */
export interface PaymentDetails {
  /** Dollars, positive. */
  amount: number;
  /** When it posted, else when it was made. */
  date: Date | null;
  isAutopay: boolean;
  isCanceled: boolean;
  isFinishedPayment: boolean;
  isPaymentFailed: boolean;
  /** The bank sent the money back, which also counts as failed. */
  isPaymentReturned?: boolean;
  isPending: boolean;
  onHold: boolean;
  /** Only the card processor names the bank account. */
  paymentSourceId?: number | null;
  /** The state in words; null where it goes without saying. */
  statusText: string | null;
  transactionTypeId: TransactionTypeId;
}

/** What happened before a new member's first transaction, and what stands in for things to come. */
export type NewMemberEvent =
  | 'accountCreated'
  | 'annualFeePlaceholder'
  | 'approved'
  | 'cardActivated'
  | 'cardShipped'
  | 'transactionsPlaceholder';
