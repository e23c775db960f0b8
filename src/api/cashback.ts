import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {type DateRange, dateRangeParams} from './activity';
import {callBackEnd, noAnswer} from './callBackEnd';

/** Amounts are dollars, rates fractions. */
export interface CashbackAnswer {
  balance: number;
  allPendingEarnings: number;
  /** yyyy-MM-dd, a business day. */
  pendingEarningsAvailableDate?: string | null;
  rate: number;
  totalEarnings: number;
  totalOnTimePayments: number;
  onTimePaymentStatusesTowardsNextTier: number[];
}

export const getCashback = () =>
  callBackEnd<CashbackAnswer>({apiResource: apiResources.cashback, method: HttpMethod.Get}, () =>
    mockRequest('cashback'),
  );

/** Cash back for a purchase, by the transaction's id in lower case. */
export type CashbackTransactionsAnswer = {
  transactions?: Record<
    string,
    {
      tovraCashback: {amount: number; rate: string; status: string} | null;
      doshCashback: {amount: number; status: string} | null;
    }
  >;
};

export const getCashbackTransactions = (range: DateRange) =>
  callBackEnd<CashbackTransactionsAnswer>(
    {
      apiResource: 'api/cashback/transactions',
      method: HttpMethod.Get,
      paramsObject: dateRangeParams(range),
    },
    () => mockRequest('cashbackTransactions'),
  );

export interface CashbackEarningAnswer {
  amount: number;
  /** ISO 8601 date and time. */
  dateCreated: string;
  rate: number;
  statementId: number | string | null;
  uuid: string;
}

export const getCashbackEarnings = () =>
  callBackEnd<{earnings: CashbackEarningAnswer[]}>(
    {apiResource: apiResources.cashbackEarnings, method: HttpMethod.Get},
    () => mockRequest('cashbackEarnings'),
  );

/** Pays cash back into the card account. The back-end may answer the amount as text; callers get a number. */
export const cashbackRedemption = async ({amount}: {amount: string}) => {
  const answer = await callBackEnd<{amount?: number | string | null} | undefined>(
    {apiResource: apiResources.cashbackRedemption, method: HttpMethod.Post, payload: {amount}},
    () => ({amount}),
  );
  const isNumericText = typeof answer?.amount === 'string' && answer.amount.trim() !== '';
  return isNumericText ? {...answer, amount: Number(answer.amount)} : answer;
};

export const updateChallengeEnrollment = ({enrollmentId}: {enrollmentId: number | string}) =>
  callBackEnd<void>(
    {
      apiResource: `api/cashback/challenges/${encodeURIComponent(enrollmentId)}/enroll`,
      method: HttpMethod.Patch,
    },
    noAnswer,
  );
