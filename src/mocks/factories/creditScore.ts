import type {CreditScoreFactor, CreditScoreState} from '#/reducers/root/creditScore';
import {creditScoreFactorsFixture} from '../fixtures/creditScore';
import {RecordFactory} from '../recordFactory';

export const creditScoreFactorsFactory = new RecordFactory<CreditScoreFactor & {reportPullDate: Date}>(
  () => creditScoreFactorsFixture[0]!,
);

/** A credit score as the store keeps it. */
export const creditScoreFactory = new RecordFactory<CreditScoreState>(() => ({
  creditScoreFactors: creditScoreFactorsFixture,
  delta: -12,
  formattedNextPullDate: 'Feb 21',
  reportPullDate: new Date(2021, 0, 1),
  vantageScore: 650,
}));
