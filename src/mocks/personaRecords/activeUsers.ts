import {relativeStartOfToday as today} from '#/constants/dates';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import * as autopay from '../fixtures/autopaySettings';
import * as card from '../fixtures/card';
import * as creditScore from '../fixtures/creditScore';
import {defaultUserIncomeResponsePayload, shouldTriggerUpdatePayload} from '../fixtures/income';
import {defaultMemberRepricingTovra2toZWOT} from '../fixtures/memberRepricingDecision';
import * as payments from '../fixtures/payments';
import * as processorPayments from '../fixtures/processorPayments';
import * as interactions from '../fixtures/productInteractions';
import * as scheduledPayments from '../fixtures/scheduledPayments';
import * as spendingPlan from '../fixtures/spendingPlan';
import * as statement from '../fixtures/statements';
import * as transactions from '../fixtures/transactions';
import * as zent from '../fixtures/zent';
import {
  interactionsAnswer,
  ownDefaultTransactions,
  type Personas,
  scoreAndFactors,
  scoreAnswer,
} from './answers';

export const activeUserPersonas = (): Personas => ({
  201: {
    ...ownDefaultTransactions,
    ...scoreAndFactors(creditScore.high),
    card: card.activeCardWithOutstandingBalance,
    zent: {paymentStreak: zent.newUserWithBalancePaymentStreak, vantageScore: zent.validVantageScore},
    productInteractions: interactionsAnswer(interactions.all),
  },
  202: {
    ...ownDefaultTransactions,
    card: {...card.activeCardWithOutstandingBalance, remainingMinPay: 2000},
    zent: {
      lineIncreaseOffer: null,
      paymentStreak: zent.scheduledSuccessPaymentStreak,
      vantageScore: zent.invalidVantageScore,
    },
    payments: payments.singleScheduledPayment,
    processorPayments: processorPayments.defaultProcessorPayments,
    productInteractions: interactionsAnswer(interactions.all),
    scheduledPayments: scheduledPayments.multiple,
  },
  203: {
    ...ownDefaultTransactions,
    autopaySettings: autopay.minimumPayment,
    card: card.alreadyPaid,
    zent: {paymentStreak: zent.fullPaymentStreak, vantageScore: zent.validVantageScore},
    processorPayments: processorPayments.alreadyPaid,
    spendingPlan: spendingPlan.disabled,
    statement: statement.alreadyPaid,
  },
  204: {
    ...ownDefaultTransactions,
    ...scoreAndFactors(creditScore.old),
    autopaySettings: autopay.statementBalance,
    card: card.activeCardWithOutstandingBalance,
    zent: {lineIncreaseOffer: zent.declinedLineIncreaseOffer, paymentStreak: zent.fullPaymentStreak},
    processorPayments: processorPayments.defaultProcessorPayments,
    productInteractions: interactionsAnswer(interactions.seePerksEarnedModal),
    spendingPlan: spendingPlan.disabledOnceSet,
  },
  205: {
    ...ownDefaultTransactions,
    card: card.activeUserWithPendingPaymentsAmount,
    creditScore: scoreAnswer(creditScore.invalid),
    zent: {paymentStreak: zent.fullPaymentStreak, vantageScore: zent.invalidVantageScore},
    processorPayments: processorPayments.inProgressAmountGreaterThanBalance,
  },
  206: {
    ...ownDefaultTransactions,
    card: card.overpaid,
    processorPayments: processorPayments.defaultProcessorPayments,
    statement: statement.overpaid,
  },
  207: {
    ...ownDefaultTransactions,
    card: card.overpaid,
    statement: statement.balanceEqualsMinimumPaid,
  },
  208: {
    card: card.alreadyPaid,
    zent: {paymentStreak: zent.penultimateFullPaymentStreak, vantageScore: zent.validVantageScore},
    productInteractions: interactionsAnswer(interactions.all),
  },
  209: {
    ...ownDefaultTransactions,
    card: card.activeCardWithOutstandingBalance,
    income: [shouldTriggerUpdatePayload, defaultUserIncomeResponsePayload],
    productInteractions: interactionsAnswer([
      {
        lastInteractionDate: today.sub.weeks(2).toISOString(),
        lastInteractionType: productInteractionTypes.COMPLETED,
        memberUuid: 'memberUuid',
        name: productInteractionNames.INCOME_UPDATE_MODAL_DISMISSED,
        uuid: 'uuid',
      },
    ]),
  },
  210: {
    ...ownDefaultTransactions,
    card: card.activeCardWithOutstandingBalance,
    income: [shouldTriggerUpdatePayload, defaultUserIncomeResponsePayload],
    productInteractions: interactionsAnswer(interactions.dismissedIncomeUpdateModal),
  },
  212: {
    ...ownDefaultTransactions,
    card: {...card.activeCardWithOutstandingBalance, pendingPaymentsAmount: 1},
    payments: payments.lessThanMinimum,
    processorPayments: processorPayments.lessThanMinimum,
    statement: statement.balanceHigherThanMinimumPaid,
  },
  213: {
    card: card.activeCardWithOutstandingBalance,
    memberRepricingDecision: defaultMemberRepricingTovra2toZWOT,
    transactions: {
      transactions: [
        transactions.cashLikeTransaction,
        transactions.cashLikeTransactionFee,
        transactions.reissueCardTransaction,
        ...transactions.defaultTransactions.transactions,
      ],
    },
  },
});
