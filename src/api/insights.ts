import {mockRequest} from '#/mocks/mockSwitch';
import type {InsightsCategory, InsightsMerchant, InsightsSubscriptions} from '#/reducers/root/insights';
import type {SpendingPlanState} from '#/reducers/root/spendingPlan';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import type {TransactionAnswer} from './activity';
import {callBackEnd, sendChange} from './callBackEnd';
import {orFindOutcome} from './orFindOutcome';
import {hasFields, isFlag, isRecord} from './readableAnswers';

export interface InsightsAnswer {
  categories: InsightsCategory[];
  merchants: InsightsMerchant[];
  subscriptions: InsightsSubscriptions;
  timeBasedSummaries: {
    average: number | null;
    /** A month's spending; its date is the month's first moment, ISO 8601. */
    summaries: {amount: number; date: string}[];
  };
}

interface InsightsRequest {
  /** 1 to 12 */
  month: number;
  year: number;
  /** Also asks for the spending of the months before. */
  getSummaries?: boolean;
}

const isInsights = hasFields({
  categories: Array.isArray,
  merchants: Array.isArray,
  subscriptions: hasFields({subscriptions: Array.isArray}),
  timeBasedSummaries: hasFields({summaries: Array.isArray}),
});

export const getInsights = ({month, year, getSummaries = false}: InsightsRequest) =>
  callBackEnd<InsightsAnswer>(
    {
      apiResource: apiResources.insights,
      isReadable: isInsights,
      method: HttpMethod.Get,
      paramsObject: {month, year, get_summaries: getSummaries},
    },
    () => mockRequest(`insights${month}`),
  );

/** For one merchant or one category; the name that does not apply is empty. */
export interface InsightsDetailsRequest {
  categoryName: string;
  merchantName: string;
  /** 1 to 12 */
  month: number;
  year: number;
}

export interface InsightsDetailsAnswer {
  /** By month, yyyyMM. */
  insightsDetails: Record<string, {monthlyTotal?: number; transactions?: TransactionAnswer[]}>;
}

export const getInsightsDetails = ({month, year, merchantName, categoryName}: InsightsDetailsRequest) =>
  callBackEnd<InsightsDetailsAnswer>(
    {
      apiResource: apiResources.insightsDetails,
      isReadable: hasFields({insightsDetails: isRecord}),
      method: HttpMethod.Get,
      paramsObject: {month, year, merchant_name: merchantName, category_name: categoryName},
    },
    () => mockRequest(`insightsDetails${merchantName}${categoryName}`),
  );

const spendingPlanResource = 'api/spending-plan';

/** Members are told whether the plan is on, so an answer that does not say is a failure. */
const isPlan = hasFields({isEnabled: isFlag});

export const getSpendingPlan = () =>
  callBackEnd<SpendingPlanState>(
    {apiResource: spendingPlanResource, isReadable: isPlan, method: HttpMethod.Get},
    () => mockRequest('spendingPlan'),
  );

export const updateSpendingPlan = async ({amount, enable}: {amount: number; enable: boolean}) =>
  (await orFindOutcome(
    sendChange<SpendingPlanState>(
      {
        apiResource: spendingPlanResource,
        isReadable: isPlan,
        method: HttpMethod.Post,
        payload: {amount, enable},
      },
      () => mockRequest('spendingPlan', {overrides: {amount, isEnabled: enable}}),
    ),
    async () => {
      const plan = await getSpendingPlan();
      return plan.amount === amount && plan.isEnabled === enable;
    },
  )) ?? {amount, isEnabled: enable};
