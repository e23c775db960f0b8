import {CARD_PROGRAM, CreditLineUpgradeStatus} from '#/constants/card';
import {CreditLineUpgradeFactory} from '../factories/user';
import * as autopay from '../fixtures/autopaySettings';
import * as card from '../fixtures/card';
import {offerEarnings, offerEvents} from '../fixtures/cardLinkedOffers';
import * as cashback from '../fixtures/cashback';
import * as creditScore from '../fixtures/creditScore';
import {defaultDoshFixture} from '../fixtures/dosh';
import {defaultFlags} from '../fixtures/featureFlags';
import {defaultUserIncomeResponsePayload} from '../fixtures/income';
import {insights, insightsDetails} from '../fixtures/insights';
import {defaultPreferences} from '../fixtures/notificationPreferences';
import {paymentSources} from '../fixtures/paymentSources';
import * as payments from '../fixtures/payments';
import * as processorPayments from '../fixtures/processorPayments';
import * as interactions from '../fixtures/productInteractions';
import * as scheduledPayments from '../fixtures/scheduledPayments';
import * as settlementOffers from '../fixtures/settlementOffers';
import * as spendingPlan from '../fixtures/spendingPlan';
import * as statement from '../fixtures/statements';
import {codeCheckToken, signInToken} from '../fixtures/tokens';
import * as transactions from '../fixtures/transactions';
import {defaultUserResponsePayload} from '../fixtures/user';
import * as zent from '../fixtures/zent';
import {interactionsAnswer, type Persona, scoreAndFactors} from './answers';

const {TOVRA_1, TOVRA_1_ARDO, TOVRA_2, ZWOT} = CARD_PROGRAM;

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
