import type {Duration} from 'date-fns';
import {sub} from 'date-fns/sub';
import {RelativeDate, relativeStartOfToday as today} from '#/constants/dates';
import {type DisputeStatus, TransactionTypeId} from '#/constants/transactions';
import type {BrandDetails, Transaction} from '#/reducers/root/transactions';
import {RecordFactory} from '../recordFactory';

const commonFields = {
  acceptorNameAndLocation: 'USA' as string | null,
  brandDetails: null as BrandDetails | null,
  disputeStatus: null as DisputeStatus | null,
  icon: 'ic_bag',
  id: 'T1',
  isDispute: false,
  isPending: false,
  isoMessageType: '0220',
  isCashLikeTransactionFee: false,
  merchantCategoryCode: '0',
  originalTransactionId: 'T0' as string | null,
  sanitizedMerchantName: null as string | null,
  transactionTypeId: TransactionTypeId.PURCHASE as TransactionTypeId,
};

/** A card transaction as the store keeps it. */
export const TransactionFactory = new RecordFactory<Transaction>(() => ({
  ...commonFields,
  amount: 0,
  category: '',
  description: null,
  postedDate: null,
  transactionDate: new Date(),
  vendor: null,
}));

interface TransactionAge {
  /** How long before today it was posted. */
  postedAgo: Duration;
  /** How long before the record is built it was made. */
  madeAgo: Duration;
}

/** A card transaction as the back-end sends it. */
export const TransactionResponseFactory = new RecordFactory(
  ({transient: {postedAgo = {}, madeAgo = {}}}: {transient: Partial<TransactionAge>}) => ({
    ...commonFields,
    amount: '0.00',
    businessDate: new RelativeDate(sub(today, postedAgo)).format('short'),
    description: '' as string | null,
    merchantName: null as string | null,
    transactionDate: new RelativeDate(sub(new Date(), madeAgo)).format('ISO'),
  }),
);
