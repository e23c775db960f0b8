import {format} from 'date-fns/format';
import {DATE_FORMAT_SHORT} from '#/constants/dateFormats';
import type {TransactionTypeId} from '#/constants/transactions';
import {mockRequest} from '#/mocks/mockSwitch';
import type {StatementResponse} from '#/reducers/root/statements';
import type {Transaction} from '#/reducers/root/transactions';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd} from './callBackEnd';
import {hasFields, isAmount, isDate, isIdentifier, isListOf} from './readableAnswers';

/** One page of activity. */
export interface DateRange {
  startDate: Date;
  endDate: Date;
}

export const dateRangeParams = ({startDate, endDate}: DateRange) => ({
  end_date: format(endDate, DATE_FORMAT_SHORT),
  start_date: format(startDate, DATE_FORMAT_SHORT),
});

/** A card transaction as the back-end sends it. */
export interface TransactionAnswer
  extends Omit<
    Transaction,
    'amount' | 'category' | 'postedDate' | 'transactionDate' | 'transactionTypeId' | 'vendor'
  > {
  /** Dollars as text; below 0 when the card was charged. */
  amount: string;
  /** yyyy-MM-dd in the business time zone; missing while the transaction is pending. */
  businessDate?: string | null;
  merchantName: string | null;
  /** ISO 8601 date and time. */
  transactionDate: string;
  transactionTypeId?: TransactionTypeId | null;
}

export interface TransactionsAnswer {
  transactions: TransactionAnswer[];
}

export const getTransactions = (range: DateRange) =>
  callBackEnd<TransactionsAnswer>(
    {
      apiResource: apiResources.getTransactions,
      isReadable: hasFields({
        transactions: isListOf({amount: isAmount, id: isIdentifier, transactionDate: isDate}),
      }),
      method: HttpMethod.Get,
      paramsObject: dateRangeParams(range),
    },
    () => mockRequest('transactions'),
  );

interface StatementsAnswer {
  statements: StatementResponse[];
}

export const getStatement = () =>
  callBackEnd<StatementsAnswer>(
    {
      apiResource: apiResources.getStatement,
      isReadable: hasFields({statements: isListOf({statementDate: isDate})}),
      method: HttpMethod.Get,
    },
    () => mockRequest('statement'),
  );
