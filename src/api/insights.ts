import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import type {TransactionAnswer} from './activity';
import {callBackEnd} from './callBackEnd';

/** Amounts are dollars. */
export interface InsightsAnswer {
  categories: {amount: number; categoryName: string; icon: string; percentOfTotal?: number | null}[];
  merchants: {
    amount: number;
    merchantName: string;
    icon: string;
    imageUrl: string | null;
    percentOfTotal?: number | null;
  }[];
  subscriptions: {
    hasSubscriptionsOnTovra: boolean;
    subscriptions: {
      amount: number;
      merchantName: string;
      icon: string;
      imageUrl: string | null;
      isAutoInsuranceRelated: boolean;
    }[];
    total: number;
  };
  timeBasedSummaries: {
    average: number | null;
    /** A month's spending; its date is the month's first moment, ISO 8601. */
    summaries: {amount: number; date: string}[];
  };
}

export interface InsightsRequest {
  /** 1 to 12 */
  month: number;
  year: number;
  /** Also asks for the spending of the months before. */
  getSummaries?: boolean;
}

export const getInsights = ({month, year, getSummaries = false}: InsightsRequest) =>
  callBackEnd<InsightsAnswer>(
    {
      apiResource: apiResources.insights,
      method: HttpMethod.Get,
      paramsObject: {month, year, get_summaries: getSummaries},
    },
    () => mockRequest(`insights${month}`),
  );

export interface InsightsDetailsRequest {
  month: number;
  year: number;
  /** One of the two names is empty. */
  merchantName: string;
  categoryName: string;
}

export interface InsightsDetailsAnswer {
  /** By month, yyyyMM. */
  insightsDetails: Record<string, {monthlyTotal?: number; transactions?: TransactionAnswer[]}>;
}

export const getInsightsDetails = ({month, year, merchantName, categoryName}: InsightsDetailsRequest) =>
  callBackEnd<InsightsDetailsAnswer>(
    {
      apiResource: apiResources.insightsDetails,
      method: HttpMethod.Get,
      paramsObject: {month, year, merchant_name: merchantName, category_name: categoryName},
    },
    () => mockRequest(`insightsDetails${merchantName}${categoryName}`),
  );

/** What the member means to spend in a month, in dollars. */
export interface SpendingPlanAnswer {
  isEnabled: boolean;
  amount: number | null;
}

const spendingPlanResource = 'api/spending-plan';

export const getSpendingPlan = () =>
  callBackEnd<SpendingPlanAnswer>({apiResource: spendingPlanResource, method: HttpMethod.Get}, () =>
    mockRequest('spendingPlan'),
  );

export const updateSpendingPlan = ({amount, enable}: {amount: number; enable: boolean}) =>
  callBackEnd<SpendingPlanAnswer>(
    {apiResource: spendingPlanResource, method: HttpMethod.Post, payload: {amount, enable}},
    () => mockRequest('spendingPlan', {overrides: {amount, isEnabled: enable}}),
  );
