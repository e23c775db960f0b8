import {randomUUID} from 'node:crypto';
import type {TransactionsAnswer} from '#/api/activity';
import type {CardProgramAnswer} from '#/api/card';
import type {CashbackAnswer} from '#/api/cashback';
import type {PaymentSourcesAnswer} from '#/api/payments';
import type {Payment} from '#/api/paymentsService';
import type {CARD_PROGRAM} from '#/constants/card';
import {createLinkedBanks, type LinkedBanks} from '#/mocks/linkedBanks';
import {getPersonas} from '#/mocks/personas';
import type {AutopaySettingsAnswer} from '#/reducers/root/autopaySettings';
import type {CardAnswer} from '#/reducers/root/card';
import type {IncomeState} from '#/reducers/root/income';
import type {NotificationPreference} from '#/reducers/root/notificationPreferences';
import type {ScheduledPaymentAnswer} from '#/reducers/root/scheduledPayments';
import type {SpendingPlanState} from '#/reducers/root/spendingPlan';
import type {LineIncreaseOffer} from '#/reducers/root/zent';

/** What the back-end knows of a member, by resource. The records named here change with the member's calls. */
interface MemberRecords {
  [resource: string]: object;
  autopaySettings: AutopaySettingsAnswer;
  card: CardAnswer;
  cardProgram: CardProgramAnswer;
  cashback: CashbackAnswer;
  income: Partial<IncomeState>[];
  memberRepricingDecision: object;
  notificationPreferences: {preferences: NotificationPreference[]};
  paymentSources: PaymentSourcesAnswer;
  payments: {payments: Payment[]; hasMore: boolean};
  productInteractions: {productInteractions: {name: string; uuid: string}[]; success: boolean};
  scheduledPayments: {scheduledPayments: ScheduledPaymentAnswer[]};
  spendingPlan: SpendingPlanState;
  transactions: TransactionsAnswer;
  user: {email?: string};
  zent: {lineIncreaseOffer?: LineIncreaseOffer | null; paymentStreak?: object; vantageScore?: object | null};
}

export interface Member {
  /** By which sessions name the member. */
  uuid: string;
  email: string;
  /** Addresses that sign nobody in any more. */
  formerEmails: string[];
  password: string;
  records: MemberRecords;
  banks: LinkedBanks;
}

/** The password of every member until they change it. */
export const INITIAL_PASSWORD = 'Password1';

/**
 * The members by e-mail address. Each address is a member of their own, who starts with the records of the
 * persona that the address names: "persona-201@ex.test" and "persona-201+mine@ex.test" are two such members.
 */
export function createMembers({persona, cardProgram}: {persona: string; cardProgram: CARD_PROGRAM}) {
  const members: Member[] = [];

  function create(email: string): Member | undefined {
    const records = getPersonas(cardProgram)[/persona-(\d+)/.exec(email)?.[1] ?? persona];
    if (!records) return undefined;
    const own = structuredClone(records) as MemberRecords;
    // Some personas leave these lists out, and an answer without its list counts as a failed call.
    own.cashbackTransactions = {transactions: {}, ...own.cashbackTransactions};
    own.paymentSources = {...own.paymentSources, paymentSources: own.paymentSources.paymentSources ?? []};
    const banks = createLinkedBanks(own.paymentSources.paymentSources);
    const member = {
      uuid: randomUUID(),
      email,
      formerEmails: [],
      password: INITIAL_PASSWORD,
      records: own,
      banks,
    };
    members.push(member);
    return member;
  }

  return {
    find(email: string): Member | undefined {
      const isFormer = members.some(({formerEmails}) => formerEmails.includes(email));
      return isFormer ? undefined : (members.find(member => member.email === email) ?? create(email));
    },
    /** The next sign-ins find everybody as at the start. */
    reset: () => members.splice(0),
  };
}

export type Members = ReturnType<typeof createMembers>;
