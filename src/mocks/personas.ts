import {memoize} from 'es-toolkit';
import {CARD_PROGRAM, CreditLineUpgradeStatus} from '#/constants/card';
import {relativeStartOfToday as today} from '#/constants/dates';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {
  type ProductInteractionAnswer,
  ProductInteractionsResponseFactory,
} from './factories/productInteractions';
import {CreditLineUpgradeFactory, userStateFactory} from './factories/user';
import * as autopay from './fixtures/autopaySettings';
import * as card from './fixtures/card';
import {offerEarnings, offerEvents} from './fixtures/cardLinkedOffers';
import * as cashback from './fixtures/cashback';
import * as creditScore from './fixtures/creditScore';
import {defaultDoshFixture} from './fixtures/dosh';
import {defaultFlags} from './fixtures/featureFlags';
import {defaultUserIncomeResponsePayload, shouldTriggerUpdatePayload} from './fixtures/income';
import {insights, insightsDetails, insightsNoData} from './fixtures/insights';
import {
  defaultMemberRepricingPayload,
  defaultMemberRepricingTovra2toZWOT,
} from './fixtures/memberRepricingDecision';
import {defaultPreferences} from './fixtures/notificationPreferences';
import {nativeOnboardingSteps, webOnboardingSteps} from './fixtures/onboardingSteps';
import {noPaymentSources, paymentSources} from './fixtures/paymentSources';
import * as payments from './fixtures/payments';
import * as processorPayments from './fixtures/processorPayments';
import * as interactions from './fixtures/productInteractions';
import * as scheduledPayments from './fixtures/scheduledPayments';
import * as settlementOffers from './fixtures/settlementOffers';
import * as spendingPlan from './fixtures/spendingPlan';
import * as statement from './fixtures/statements';
import {codeCheckToken, signInToken} from './fixtures/tokens';
import * as transactions from './fixtures/transactions';
import {defaultUserResponsePayload} from './fixtures/user';
import * as zent from './fixtures/zent';

/**
 * A sample member: what the back-end answers for each resource. `creditLineUpgrade`, `income` and
 * `onboardingStep` are lists, of which each call gets the next answer.
 */
export type Persona = Record<string, object>;

/** By id, whose first digit names the category: new, active, or with an issue such as a blocked card. */
type Personas = Record<string, Persona>;

/** All personas of a card programme. Their records are shared: who changes one copies it first. */
export const getPersonas: (program: CARD_PROGRAM) => Readonly<Personas> = memoize((program: CARD_PROGRAM) => {
  const common = getCommonFixtures(program);
  const own = Object.assign({}, ...Object.values(generatePersonasByCategory(program))) as Personas;
  return Object.fromEntries(
    Object.entries(own).map(([id, records]) => {
      const persona: Persona = {...common, ...records};
      return [id, {...persona, card: {...persona.card, program}}];
    }),
  );
});

/** What sets the personas apart, by category. */
export const generatePersonasByCategory = (program: CARD_PROGRAM) => ({
  NEW_USER: appendArdoAnnualFeeTransactions(newUserPersonas(program), program),
  ACTIVE_USER: appendArdoAnnualFeeTransactions(activeUserPersonas(), program),
  DELINQUENT_OR_NEEDS_REMEDIATION: appendArdoAnnualFeeTransactions(issueUserPersonas(), program),
});

const {TOVRA_1, TOVRA_1_ARDO, TOVRA_2, ZWOT} = CARD_PROGRAM;

const scoreAnswer = (score: typeof creditScore.low | typeof creditScore.none) => ({
  creditScore: score,
  success: true,
});
const factorsAnswer = ({reportPullDate}: typeof creditScore.low) => ({
  creditScoreFactors: creditScore.getCreditScoreFactors(reportPullDate),
  success: true,
});
const scoreAndFactors = (score: typeof creditScore.low) => ({
  creditScore: scoreAnswer(score),
  creditScoreFactors: factorsAnswer(score),
});
const interactionsAnswer = (productInteractions: ProductInteractionAnswer[]) =>
  ProductInteractionsResponseFactory.build({productInteractions, success: true});

const cardPrograms: Partial<Record<CARD_PROGRAM, object>> = {
  [TOVRA_2]: {displayName: 'Tovra 2 Visa ®', feeTypes: ['None']},
  [TOVRA_1]: {displayName: 'Tovra 1 Visa ®', feeTypes: ['Late and Returned Payments']},
  [TOVRA_1_ARDO]: {
    displayName: 'Tovra 1 Ardo Visa ®',
    feeTypes: ['Annual Membership', 'Late and Returned Payments'],
  },
  [ZWOT]: {
    displayName: 'Tovra 1 Ardo Visa ®',
    feeTypes: ['Annual Membership', 'Late and Returned Payments', 'Cash-like Transactions'],
  },
};

const upgradeAnswer = (status: CreditLineUpgradeStatus, upgradedLimit: number | null = null) => {
  const offer = CreditLineUpgradeFactory.build({status, upgradedLimit});
  return {offer: {...offer, expirationDate: offer.expirationDate?.toISOString()}};
};

/** What every persona answers unless it has a record of its own. */
export function getCommonFixtures(program: CARD_PROGRAM): Persona {
  const hasCashback = program !== TOVRA_1 && program !== TOVRA_1_ARDO;
  return {
    activateCard: {active: true, changed: false, error: '', locked: false},
    autopaySettings: autopay.disabled,
    card: card.activeCardForNewUser,
    cardLinkedOffers: offerEvents,
    cardLinkedOffersEarnings: offerEarnings,
    cardProgram: {cardProgram: program, ...cardPrograms[program]},
    cashback: hasCashback ? cashback.existing : cashback.empty,
    cashbackEarnings: hasCashback ? cashback.earnings : cashback.emptyEarnings,
    cashbackRedemption: {amount: 1.1},
    cashbackTransactions: hasCashback
      ? cashback.doshAndTovraTransactionCashback
      : cashback.doshOnlyTransactionCashback,
    checkMFACode: {token: codeCheckToken},
    creditLineUpgrade: [
      upgradeAnswer(CreditLineUpgradeStatus.NOT_STARTED),
      upgradeAnswer(CreditLineUpgradeStatus.EVALUATION_IN_PROGRESS),
      upgradeAnswer(CreditLineUpgradeStatus.EVALUATION_IN_PROGRESS),
      upgradeAnswer(CreditLineUpgradeStatus.COMPLETE, 1450),
    ],
    ...scoreAndFactors(creditScore.midRange),
    dosh: defaultDoshFixture,
    featureFlags: defaultFlags,
    forgotPassword: {success: true},
    income: [defaultUserIncomeResponsePayload],
    ...insights,
    ...insightsDetails,
    login: {hasMoreAttempts: true, token: signInToken},
    memberRepricingDecision: {},
    memberRequiresIdentityCheck: {success: false},
    notificationPreferences: defaultPreferences,
    onboardingStep: [{step: null}],
    payments: payments.none,
    paymentSources,
    processorPayments: processorPayments.noProcessorPayments,
    productInteractions: interactionsAnswer(interactions.some),
    resetToken: {factorTokenVerified: true},
    saveMemberIdentityCheck: {success: true},
    scheduledPayments: scheduledPayments.none,
    setPassword: {passwordUpdateSuccess: true},
    settlementOffers: settlementOffers.defaultSettlementOffersPayload,
    spendingPlan: spendingPlan.enabled,
    statement: statement.withUpcomingDueDate,
    transactions: transactions.defaultTransactions,
    user: defaultUserResponsePayload,
    zent: {paymentStreak: zent.newUserPaymentStreak, vantageScore: zent.newUserVantageScore},
  };
}

/**
 * Adds the annual fee and its refund to the personas with transactions of their own. The closed account, 305,
 * has its fees already.
 */
function appendArdoAnnualFeeTransactions(personas: Personas, program: CARD_PROGRAM): Personas {
  if (program !== TOVRA_1_ARDO) return personas;
  const {annualFeeTransaction, annualFeeTransactionReversal} = transactions;
  return Object.fromEntries(
    Object.entries(personas).map(([id, persona]) => {
      const own = persona.transactions as typeof transactions.defaultTransactions | undefined;
      if (!own || id === '305') return [id, persona];
      const withFee = [...own.transactions, annualFeeTransactionReversal, annualFeeTransaction];
      return [id, {...persona, transactions: {transactions: withFee}}];
    }),
  );
}

/** Records equal to the common ones stand here only for transactions, which then get the annual fee. */
const ownDefaultTransactions = {transactions: transactions.defaultTransactions};

const newUserPersonas = (program: CARD_PROGRAM): Personas => ({
  101: {
    card: card.newUser,
    cashback: program === TOVRA_1 ? cashback.empty : cashback.newMember,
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

const activeUserPersonas = (): Personas => ({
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

const issueUserPersonas = (): Personas => ({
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
    transactions: transactions.ardoWithRefundedFees,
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

/** Onboarding differs on phones. Plain Node, without a platform, answers for the browser. */
const isPhone = process.env.EXPO_OS === 'ios' || process.env.EXPO_OS === 'android';
