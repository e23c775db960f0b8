import {
  type ProductInteractionAnswer,
  ProductInteractionsResponseFactory,
} from '../factories/productInteractions';
import * as creditScore from '../fixtures/creditScore';
import * as transactions from '../fixtures/transactions';

/**
 * A sample member: what the back-end answers for each resource. `creditLineUpgrade`, `income` and
 * `onboardingStep` are lists, of which each call gets the next answer.
 */
export type Persona = Record<string, object>;

/** By id, whose first digit names the category: new, active, or with an issue such as a blocked card. */
export type Personas = Record<string, Persona>;

export const scoreAnswer = (score: typeof creditScore.low | typeof creditScore.none) => ({
  creditScore: score,
  success: true,
});
const factorsAnswer = ({reportPullDate}: typeof creditScore.low) => ({
  creditScoreFactors: creditScore.getCreditScoreFactors(reportPullDate),
  success: true,
});
export const scoreAndFactors = (score: typeof creditScore.low) => ({
  creditScore: scoreAnswer(score),
  creditScoreFactors: factorsAnswer(score),
});
export const interactionsAnswer = (productInteractions: ProductInteractionAnswer[]) =>
  ProductInteractionsResponseFactory.build({productInteractions, success: true});

/** Records equal to the common ones stand here only for transactions, which then get the annual fee. */
export const ownDefaultTransactions = {transactions: transactions.defaultTransactions};
