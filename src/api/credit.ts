import {format} from 'date-fns/format';
import type {CreditLineUpgradeStatus} from '#/constants/card';
import {DATE_FORMAT_SHORT} from '#/constants/dateFormats';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {mockRequest} from '#/mocks/mockSwitch';
import type {CreditScoreFactor} from '#/reducers/root/creditScore';
import type {IncomeState} from '#/reducers/root/income';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd, noAnswer} from './callBackEnd';
import {orFindOutcome} from './orFindOutcome';
import {hasFields} from './readableAnswers';

export interface CreditLineUpgradeAnswer {
  offer?: {
    /** ISO 8601 date and time. */
    expirationDate: string;
    offeredLimitMax: number;
    offeredLimitMin: number;
    originalLimit: number;
    status: CreditLineUpgradeStatus;
    upgradedLimit: number | null;
  } | null;
}

export const getCreditLineUpgrade = () =>
  callBackEnd<CreditLineUpgradeAnswer>(
    {apiResource: apiResources.creditLineUpgrade, method: HttpMethod.Get},
    async () => (await loadDevelopmentAnswers()).nextOfList('creditLineUpgrade'),
  );

/** Starts the decision on a higher limit; `getCreditLineUpgrade` tells how it goes. */
export const startOBLEvaluation = () =>
  callBackEnd<void>({apiResource: apiResources.creditLineUpgrade, method: HttpMethod.Patch}, noAnswer);

interface CreditScoreAnswer {
  creditScore?: {
    vantageScore: number | null;
    delta: number | null;
    formattedNextPullDate: string | null;
    /** yyyy-MM-dd */
    reportPullDate: string | null;
  } | null;
  success: boolean;
}

export const getCreditScore = () =>
  callBackEnd<CreditScoreAnswer>(
    {apiResource: `${apiResources.creditScore}/credit-score`, method: HttpMethod.Get},
    () => mockRequest('creditScore'),
  );

export const getCreditScoreFactors = ({reportPullDate}: {reportPullDate: Date}) =>
  callBackEnd<{creditScoreFactors: CreditScoreFactor[]; success: boolean}>(
    {
      apiResource: `${apiResources.creditScore}/credit-score-factors`,
      isReadable: hasFields({creditScoreFactors: Array.isArray}),
      method: HttpMethod.Get,
      paramsObject: {report_pull_date: format(reportPullDate, DATE_FORMAT_SHORT)},
    },
    () => mockRequest('creditScoreFactors'),
  );

export const getIncome = () =>
  callBackEnd<Partial<IncomeState>>({apiResource: apiResources.income, method: HttpMethod.Get}, async () =>
    (await loadDevelopmentAnswers()).nextOfList('income'),
  );

export interface IncomeUpdate {
  annualIncome: number;
  employmentStatus: string;
  housingCost: number;
}

export const updateIncome = ({annualIncome, employmentStatus, housingCost}: IncomeUpdate) =>
  orFindOutcome(
    callBackEnd<unknown>(
      {
        apiResource: apiResources.income,
        method: HttpMethod.Post,
        payload: {annualIncome, employmentStatus, housingCost},
      },
      () => ({message: 'OK'}),
    ),
    async () => {
      const income = await getIncome();
      return (
        income.annualIncome === annualIncome &&
        income.employmentStatus === employmentStatus &&
        income.housingCost === housingCost &&
        !income.shouldUpdate
      );
    },
  );
