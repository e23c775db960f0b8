import {capitalize} from 'es-toolkit/string';
import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import type {TransactionAnswer} from '#/api/activity';
import {type DisputeStatus, merchantCategoryCode, TransactionTypeId} from '#/constants/transactions';
import {readBusinessDate} from './businessDates';
import {readDate} from './readDate';

/** The merchant's brand, as a data set of brands knows it. */
export interface BrandDetails {
  name?: string;
  logoUrl?: string;
  subscriptionCancellationUrl?: string;
  helpWebsite?: string;
  helpEmail?: string;
  helpPhoneNumber?: string;
}

/** One card transaction. */
export interface Transaction {
  acceptorNameAndLocation: string | null;
  /** Dollars. Purchases, fees and interest are negative; payments and credits positive. */
  amount: number;
  brandDetails?: BrandDetails | null;
  /** What the merchant category is called, such as "Retail stores". */
  category: string;
  description: string | null;
  disputeStatus: DisputeStatus | null;
  icon: string | null;
  id: string;
  isCashLikeTransactionFee: boolean;
  isDispute: boolean;
  isPending: boolean;
  isoMessageType: string | null;
  merchantCategoryCode?: string;
  originalTransactionId: string | null;
  /** A business date: midnight in the business time zone. Null until the transaction has posted. */
  postedDate: Date | null;
  sanitizedMerchantName: string | null;
  transactionDate: Date | null;
  transactionTypeId: TransactionTypeId | null;
  /** The merchant's name. */
  vendor: string | null;
}

/** Every transaction once, in the order in which the pages brought them. */
export type TransactionsState = readonly Transaction[];

export const transactionsInitialState: TransactionsState = [];

export function transactionsReducer(
  state = transactionsInitialState,
  action: ReducerAction,
): TransactionsState {
  switch (action.type) {
    case actionTypes.GET_TRANSACTIONS_SUCCEEDED:
      return Array.isArray(action.payload?.transactions)
        ? mergePage(state, action.payload.transactions.map(readTransaction))
        : state;
    case actionTypes.CASHBACK_REDEMPTION_SUCCEEDED:
      return Number.isFinite(action.payload?.amount) && action.payload.amount !== 0
        ? [redemptionOf(action.payload.amount, state.length), ...state]
        : state;
    default:
      return state;
  }
}

/** Neighbouring pages share a day, so a page may hold transactions that an earlier one brought: the later holds. */
function mergePage(known: TransactionsState, page: Transaction[]): TransactionsState {
  const added = new Map(page.map(transaction => [transaction.id, transaction]));
  const updated = known.map(transaction => {
    const update = added.get(transaction.id);
    if (update) added.delete(transaction.id);
    return update ?? transaction;
  });
  return [...updated, ...added.values()];
}

/** Shows a redemption at once: the back-end lists the credit only days later. */
function redemptionOf(amount: number, transactionCount: number): Transaction {
  const now = new Date();
  return {
    acceptorNameAndLocation: 'USA',
    amount,
    category: 'Payment',
    description: 'Cash Back Credit',
    disputeStatus: null,
    icon: null,
    id: `NEW_REDEMPTION_${transactionCount}`,
    isCashLikeTransactionFee: false,
    isDispute: false,
    isPending: false,
    isoMessageType: null,
    originalTransactionId: null,
    postedDate: now,
    sanitizedMerchantName: null,
    transactionDate: now,
    transactionTypeId: TransactionTypeId.CREDIT_REDEMPTION,
    vendor: null,
  };
}

export function readTransaction(answer: TransactionAnswer): Transaction {
  return {
    acceptorNameAndLocation: answer.acceptorNameAndLocation,
    amount: Number(answer.amount),
    brandDetails: answer.brandDetails,
    category: categoryOf(answer.merchantCategoryCode),
    description: answer.description,
    disputeStatus: answer.disputeStatus,
    icon: answer.icon,
    id: answer.id,
    isCashLikeTransactionFee: answer.isCashLikeTransactionFee,
    isDispute: answer.isDispute,
    isPending: answer.isPending,
    isoMessageType: answer.isoMessageType,
    merchantCategoryCode: answer.merchantCategoryCode,
    originalTransactionId: answer.originalTransactionId,
    postedDate: readBusinessDate(answer.businessDate),
    sanitizedMerchantName: answer.sanitizedMerchantName,
    transactionDate: readDate(answer.transactionDate),
    transactionTypeId: answer.transactionTypeId ?? null,
    vendor: answer.merchantName,
  };
}

function categoryOf(code = 'MS') {
  const categories: Partial<Record<string, {description: string}>> = merchantCategoryCode;
  return capitalize((categories[code] ?? merchantCategoryCode.MS).description);
}
