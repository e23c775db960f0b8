import {capitalize} from 'es-toolkit/string';
import {normalize, schema} from 'normalizr';
import {actionTypes} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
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

export interface TransactionsState {
  entities: {transactions: Record<string, Transaction>};
  result: {transactions: string[]};
}

export const transactionsInitialState: TransactionsState = {
  entities: {transactions: {}},
  result: {transactions: []},
};

/** For `normalize`: turns an answer that holds `transactions` into `Transaction` records by identifier. */
export const transactionsSchema = {
  transactions: [new schema.Entity('transactions', {}, {processStrategy: toTransaction})],
};

export function transactionsReducer(state = transactionsInitialState, action: AppAction): TransactionsState {
  switch (action.type) {
    case actionTypes.GET_TRANSACTIONS_SUCCEEDED:
      return Array.isArray(action.payload?.transactions) ? mergePage(state, action.payload) : state;
    case actionTypes.CASHBACK_REDEMPTION_SUCCEEDED:
      return Number.isFinite(action.payload?.amount) && action.payload.amount !== 0
        ? addRedemption(state, action.payload.amount)
        : state;
    default:
      return state;
  }
}

/** Neighbouring pages share a day, so a page may hold transactions that an earlier one brought. */
function mergePage({entities, result}: TransactionsState, answer: unknown): TransactionsState {
  const page: TransactionsState = normalize(answer, transactionsSchema);
  const known = entities.transactions;
  const added = new Set(page.result.transactions.filter(id => !Object.hasOwn(known, id)));
  return {
    entities: {transactions: {...known, ...page.entities.transactions}},
    result: {transactions: [...result.transactions, ...added]},
  };
}

/** Shows a redemption at once: the back-end lists the credit only days later. */
function addRedemption({entities, result}: TransactionsState, amount: number): TransactionsState {
  const now = new Date();
  const redemption: Transaction = {
    acceptorNameAndLocation: 'USA',
    amount,
    category: 'Payment',
    description: 'Cash Back Credit',
    disputeStatus: null,
    icon: null,
    id: `NEW_REDEMPTION_${result.transactions.length}`,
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
  return {
    entities: {transactions: {...entities.transactions, [redemption.id]: redemption}},
    result: {transactions: [redemption.id, ...result.transactions]},
  };
}

/** A transaction as the back-end sends it. */
interface TransactionAnswer
  extends Omit<Transaction, 'amount' | 'category' | 'postedDate' | 'transactionDate' | 'vendor'> {
  amount: string;
  /** A day: 2021-01-28. */
  businessDate?: string | null;
  merchantName: string | null;
  transactionDate: string;
}

function toTransaction(answer: TransactionAnswer): Transaction {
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
