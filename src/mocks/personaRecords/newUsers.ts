import {CARD_PROGRAM} from '#/constants/card';
import {userStateFactory} from '../factories/user';
import * as card from '../fixtures/card';
import * as cashback from '../fixtures/cashback';
import * as creditScore from '../fixtures/creditScore';
import {insightsNoData} from '../fixtures/insights';
import {nativeOnboardingSteps, webOnboardingSteps} from '../fixtures/onboardingSteps';
import {noPaymentSources} from '../fixtures/paymentSources';
import * as interactions from '../fixtures/productInteractions';
import * as spendingPlan from '../fixtures/spendingPlan';
import * as statement from '../fixtures/statements';
import * as transactions from '../fixtures/transactions';
import * as zent from '../fixtures/zent';
import {interactionsAnswer, ownDefaultTransactions, type Personas, scoreAnswer} from './answers';

export const newUserPersonas = (program: CARD_PROGRAM): Personas => ({
  101: {
    card: card.newUser,
    cashback: program === CARD_PROGRAM.TOVRA_1 ? cashback.empty : cashback.newMember,
    cashbackEarnings: cashback.emptyEarnings,
    cashbackTransactions: {},
    onboardingStep: isPhone ? nativeOnboardingSteps : webOnboardingSteps,
    productInteractions: interactionsAnswer(interactions.none),
    spendingPlan: spendingPlan.disabled,
    statement: statement.newUser,
    transactions: transactions.noTransactions,
    user: userStateFactory.notOnboarded().build(),
    ...insightsNoData,
  },
  102: {
    ...ownDefaultTransactions,
    card: card.activeCardWithOutstandingBalance,
    zent: {lineIncreaseOffer: zent.acceptedLineIncreaseOffer, paymentStreak: zent.fullPaymentStreak},
    paymentSources: {},
    productInteractions: interactionsAnswer(interactions.none),
    spendingPlan: spendingPlan.enabledSmall,
    statement: statement.newUserWithTransactions,
    user: userStateFactory.firstMonth().build(),
  },
  103: {
    ...ownDefaultTransactions,
    card: card.cardWithoutPaymentDueAndPastBalances,
    creditScore: scoreAnswer(creditScore.none),
    creditScoreFactors: {creditScoreFactors: [], success: true},
    zent: {lineIncreaseOffer: zent.expiredLineIncreaseOffer, paymentStreak: zent.fullPaymentStreak},
    spendingPlan: spendingPlan.enabledLarge,
    statement: statement.zeroBalances,
  },
  104: {statement: statement.none, transactions: transactions.one},
  105: {
    card: card.newUser,
    paymentSources: noPaymentSources,
    productInteractions: interactionsAnswer(interactions.none),
    spendingPlan: spendingPlan.disabled,
    statement: statement.newUser,
    transactions: transactions.noTransactions,
    user: userStateFactory.notOnboarded().build(),
  },
});

/** Onboarding differs on phones. Plain Node, without a platform, answers for the browser. */
const isPhone = process.env.EXPO_OS === 'ios' || process.env.EXPO_OS === 'android';
