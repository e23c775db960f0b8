import {userStateFactory} from '../factories/user';
import * as card from '../fixtures/card';
import * as cashback from '../fixtures/cashback';
import * as creditScore from '../fixtures/creditScore';
import {ardoWithRefundedFees} from '../fixtures/feeTransactions';
import {shouldTriggerUpdatePayload} from '../fixtures/income';
import {defaultMemberRepricingPayload} from '../fixtures/memberRepricingDecision';
import {noPaymentSources} from '../fixtures/paymentSources';
import * as processorPayments from '../fixtures/processorPayments';
import * as interactions from '../fixtures/productInteractions';
import * as scheduledPayments from '../fixtures/scheduledPayments';
import * as settlementOffers from '../fixtures/settlementOffers';
import * as spendingPlan from '../fixtures/spendingPlan';
import * as statement from '../fixtures/statements';
import * as zent from '../fixtures/zent';
import {
  interactionsAnswer,
  ownDefaultTransactions,
  type Personas,
  scoreAndFactors,
  scoreAnswer,
} from './answers';

export const issueUserPersonas = (): Personas => ({
  301: {
    ...ownDefaultTransactions,
    ...scoreAndFactors(creditScore.low),
    card: card.overdueInactiveCard,
    income: [shouldTriggerUpdatePayload],
    zent: {
      lineIncreaseOffer: zent.pendingLineIncreaseOffer,
      paymentStreak: zent.middleCyclePaymentStreak,
      vantageScore: zent.validVantageScore,
    },
    productInteractions: interactionsAnswer(interactions.cashbackSpecific),
    spendingPlan: spendingPlan.enabledLarge,
    statement: statement.overdue,
  },
  302: {
    ...ownDefaultTransactions,
    card: card.fraudBlocked,
    memberRequiresIdentityCheck: {success: true},
    paymentSources: noPaymentSources,
    processorPayments: processorPayments.inProgressAmountGreaterThanBalance,
    productInteractions: interactionsAnswer(interactions.none),
    spendingPlan: spendingPlan.disabled,
    statement: statement.newUser,
    user: userStateFactory.requiresIdentityCheck().build(),
  },
  303: {
    ...ownDefaultTransactions,
    card: card.reissuedActiveCardDueToExpiration,
    processorPayments: processorPayments.defaultProcessorPayments,
    productInteractions: interactionsAnswer(interactions.all),
  },
  304: {
    ...ownDefaultTransactions,
    ...scoreAndFactors(creditScore.low),
    card: card.overdueInactiveCardUserPendingPayment,
    productInteractions: interactionsAnswer(interactions.cashbackSpecific),
    scheduledPayments: scheduledPayments.delinquentDueAmount,
    spendingPlan: spendingPlan.enabledLarge,
    statement: statement.overdue,
  },
  305: {
    card: card.ardoCardClosedWithRefundedFees,
    cardLinkedOffers: {offerAuthEvents: []},
    cardLinkedOffersEarnings: {earnings: []},
    cashback: cashback.empty,
    cashbackEarnings: cashback.emptyEarnings,
    cashbackTransactions: {},
    creditScore: scoreAnswer(creditScore.low),
    productInteractions: interactionsAnswer(interactions.none),
    statement: statement.ardoStatementWithLateFeeAndPreviousAnnualFee,
    transactions: ardoWithRefundedFees,
  },
  306: {
    card: card.overdueInactiveCard45DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket2,
  },
  307: {
    card: card.overdueInactiveCard61DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket3,
  },
  308: {
    card: card.overdueInactiveCard91DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket4,
  },
  309: {
    card: card.overdueInactiveCard127DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket5,
  },
  310: {
    card: card.overdueInactiveCard151DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket6,
  },
  311: {
    card: card.overdueInactiveCard180DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket6,
  },
  312: {
    card: card.overdueInactiveCard45DaysDQ,
    settlementOffers: settlementOffers.settlementOfferBucket2,
    memberRepricingDecision: defaultMemberRepricingPayload,
  },
});
