import {ActivityFeedTypes} from '#/constants/activityFeed';
import {CARD_PROGRAM, CardStatusCode} from '#/constants/card';
import {TransactionTypeId} from '#/constants/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import type {NewMemberEvent, NewMemberItem} from './types';

interface NewMemberFacts {
  cardProgram: CARD_PROGRAM | null;
  cardStatus: CardStatusCode | null;
  earliestDateFetched: Date;
  isMoreActivity: boolean | null;
  isTransactionRequestComplete: boolean;
  transactions: readonly Transaction[];
  userDateCreated: Date | null;
}

/** How the account began, newest first, once the feed reaches back to that. */
export function generateNewMemberActivityFeedItems(facts: NewMemberFacts): NewMemberItem[] {
  const {cardStatus, earliestDateFetched, userDateCreated} = facts;
  if (!userDateCreated || userDateCreated <= earliestDateFetched) return [];
  const events: (NewMemberEvent | false)[] = [
    shouldShowTransactionPlaceholder(facts) && 'transactionsPlaceholder',
    shouldShowAnnualFeePlaceholder(facts) && 'annualFeePlaceholder',
    cardStatus === CardStatusCode.OPEN && 'cardActivated',
    'cardShipped',
    'accountCreated',
    'approved',
  ];
  return events.filter(event => event !== false).map(event => items[event]);
}

const shouldShowTransactionPlaceholder = (facts: NewMemberFacts) =>
  facts.isTransactionRequestComplete &&
  !facts.isMoreActivity &&
  facts.transactions.every(({transactionTypeId}) => transactionTypeId === TransactionTypeId.REISSUE_CARD);

/** The first annual fee is certain to come, and stands in the feed before it is charged. */
const shouldShowAnnualFeePlaceholder = ({cardProgram, cardStatus, transactions}: NewMemberFacts) =>
  cardProgram === CARD_PROGRAM.TOVRA_1_ARDO &&
  cardStatus !== CardStatusCode.ISSUED_INACTIVE &&
  !transactions.some(({transactionTypeId}) => transactionTypeId === TransactionTypeId.ANNUAL_FEE);

const itemOf = (event: NewMemberEvent, type: ActivityFeedTypes): NewMemberItem => ({
  source: 'newMember',
  record: event,
  id: event,
  type,
  time: 0,
});

const items: Record<NewMemberEvent, NewMemberItem> = {
  accountCreated: itemOf('accountCreated', ActivityFeedTypes.NEW_MEMBER),
  annualFeePlaceholder: itemOf('annualFeePlaceholder', ActivityFeedTypes.ANNUAL_FEE_PLACEHOLDER),
  approved: itemOf('approved', ActivityFeedTypes.NEW_MEMBER),
  cardActivated: itemOf('cardActivated', ActivityFeedTypes.NEW_MEMBER),
  cardShipped: itemOf('cardShipped', ActivityFeedTypes.NEW_MEMBER),
  transactionsPlaceholder: itemOf('transactionsPlaceholder', ActivityFeedTypes.NEW_MEMBER),
};
