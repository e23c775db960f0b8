/*
 * Turns a transaction and its cash back into the texts of the detail sheet. The exported functions
 * are independent of each other, and their results depend on the arguments, the copy and, for
 * dates of today, the current time. Null or an empty list means that the caller should show no
 * row. Each choice by type or status has a fallback, so an unlisted value still gets an answer.
 */
import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {MONTH_DAY_YEAR_FORMAT} from '#/constants/dateFormats';
import {disputeStatuses, TransactionTypeId} from '#/constants/transactions';
import {copy} from '#/copy/copy';
import type {TransactionCashback} from '#/reducers/root/cashback';
import type {Transaction} from '#/reducers/root/transactions';
import {getPreciseFormatDisplayText} from '#/services/elapsedTime';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {formatDollarsDisplay} from '#/services/format';
import type {DescriptionRowProps} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';

const {dateFormat, datePrefix, disclaimer, status, type} = copy.transaction;

/** "Posted 5 minutes ago" or "Credited on Mar 5, 2023"; null for kinds whose date says nothing. */
export function getTransactionDate(transaction: Transaction, today: Date): string | null {
  const prefix = getTransactionDatePrefix(transaction);
  const {transactionDate} = transaction;
  if (!prefix || !transactionDate) return null;
  // Compares calendar days, not hours. Something from 23:50, seen at 00:10, already reads as a
  // full date, though only 20 minutes have passed.
  return isSameDay(transactionDate, today)
    ? `${prefix} ${getPreciseFormatDisplayText(transactionDate, dateFormat)}`
    : `${prefix} on ${format(transactionDate, MONTH_DAY_YEAR_FORMAT)}`;
}

/**
 * The pending flag matters for just the first two types. A type not listed here falls through to
 * the posted prefix, so a new one whose date shouldn't be shown has to join those returning null.
 */
function getTransactionDatePrefix({isPending, transactionTypeId}: Transaction): string | null {
  switch (transactionTypeId) {
    case TransactionTypeId.PURCHASE:
    case TransactionTypeId.PAYMENT_TO_OTHER_PARTY:
      return isPending ? datePrefix.purchased : datePrefix.posted;
    case TransactionTypeId.CREDIT_REDEMPTION:
      return datePrefix.redeemed;
    case TransactionTypeId.PROMOTIONAL_CREDIT:
    case TransactionTypeId.REFUND:
    case TransactionTypeId.RETURN:
    case TransactionTypeId.TOVRA_CREDIT:
      return datePrefix.credited;
    case TransactionTypeId.CHECK_PAYMENT:
    case TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT:
    case TransactionTypeId.INTEREST:
      return null;
    default:
      return datePrefix.posted;
  }
}

/** What state the transaction is in, when that needs an explanation. */
export function describeState(transaction: Transaction): DescriptionRowProps | null {
  // The order of the checks below decides which text wins when several apply. Debits and returns
  // are explained by their type, even while pending or disputed, and pending hides a dispute.
  const {disputeStatus, isDispute, isPending, transactionTypeId} = transaction;
  if (transactionTypeId === TransactionTypeId.TOVRA_DEBIT) return {body: disclaimer.tovraDebit};
  if (transactionTypeId === TransactionTypeId.RETURN) {
    return {headerText: type.return, body: disclaimer.returned};
  }
  if (isPending) {
    return {
      headerText: status.pending,
      body: disclaimer.pendingDisclaimer,
      link: EXTERNAL_LINKS.pendingTransaction,
    };
  }
  // A dispute status is ignored unless the transaction is also marked as disputed.
  if (!isDispute) return null;
  // The link is added here, so it accompanies each dispute text, including those without a body.
  return {...getDisputeStatusText(disputeStatus), link: EXTERNAL_LINKS.disputingCharge};
}

function getDisputeStatusText(disputeStatus: Transaction['disputeStatus']): DescriptionRowProps {
  switch (disputeStatus) {
    case disputeStatuses.cardholderWin:
      return {headerText: status.disputeApproved, body: disclaimer.disputeApproved};
    case disputeStatuses.merchantWin:
      return {headerText: status.disputeNotApproved, body: disclaimer.disputeNotApproved};
    // It makes no difference to the text which side canceled.
    case disputeStatuses.canceledByAgent:
    case disputeStatuses.canceledByCH:
      return {headerText: status.disputeCanceled};
    case disputeStatuses.inProgress:
      return {headerText: status.activeDispute, body: disclaimer.dispute};
    case disputeStatuses.merchantSettled:
      return {headerText: status.merchantSettled, body: disclaimer.merchantSettled};
    // Covers a null status and any value not listed, with a header that states no outcome.
    default:
      return {headerText: status.disputed};
  }
}

/** What a transaction has earned, one entry for each kind of cash back. */
export function describeCashback({doshCashback, tovraCashback}: TransactionCashback): DescriptionRowProps[] {
  const {doshHeader, tovraHeader} = copy.perks.cashback.activityFeed;
  // The order is fixed, with Tovra's own cash back first. A kind that is missing becomes an empty
  // list, which flatMap removes, so the result has between zero and two entries. The body is the
  // amount followed by the status name; for an unknown status the name is empty, and trimming
  // takes away the space left behind the amount.
  return [
    {headerText: tovraHeader, cashback: tovraCashback},
    {headerText: doshHeader, cashback: doshCashback},
  ].flatMap(({cashback, headerText}) =>
    cashback
      ? {
          headerText,
          body: `${formatDollarsDisplay(cashback.amount)} ${getCashbackStatusDisplayName(cashback.status)}`.trim(),
        }
      : [],
  );
}

function getCashbackStatusDisplayName(cashbackStatus: string): string {
  const {available, earned, pending} = copy.perks.cashback.activityFeed;
  // Typed as partial so that a lookup may be undefined, which makes the fallback below necessary.
  // The keys are in capitals and must match the status exactly.
  const names: Partial<Record<string, string>> = {AVAILABLE: available, EARNED: earned, PENDING: pending};
  return names[cashbackStatus] ?? '';
}
