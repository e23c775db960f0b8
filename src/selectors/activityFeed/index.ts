import {subDays} from 'date-fns/subDays';
import {createSelector} from 'reselect';
import {ActivityFeedTypes} from '#/constants/activityFeed';
import {FeatureFlag} from '#/constants/featureFlags';
import type {StatementFeedEntry} from '#/reducers/root/statements';
import type {RootState} from '#/reducers/root/types';
import {cardProgramSelector, cardStatusSelector} from '../card';
import {
  offerAuthEventsSelector,
  earningsTransactionsSelector as offerEarningsSelector,
} from '../cardLinkedOffers';
import {earningsTransactionsSelector as rewardsSelector} from '../cashback';
import {createDaySelector} from '../createDaySelector';
import {getFeatureFlagValue} from '../featureFlags';
import {isOperationFinishedSelector} from '../operations';
import {earliestDateFetchedSelector} from '../pagination';
import {processorPaymentsListSelector} from '../processorPayments';
import {paymentsSelector} from '../scheduledPayments';
import {statementsFeedDataListSelector} from '../statements';
import {sortedTransactionsSelector} from '../transactions';
import {userDateCreatedSelector} from '../user';
import {transformEarningsToActivityFeedItems, transformOffersToActivityFeedItems} from './cashbackItems';
import {listsByFilter, mergeNewestFirst} from './mergeItems';
import {generateNewMemberActivityFeedItems} from './newMemberItems';
import {
  transformLegacyPaymentsToActivityFeedItems,
  transformPaymentsToActivityFeedItems,
} from './paymentItems';
import {transformTransactionsToActivityFeedItems} from './transactionItems';
import type {ActivityFeedItem, StatementItem} from './types';

/** The transactions have been asked for, with or without success. */
export const isTransactionRequestCompleteSelector = (state: RootState) =>
  isOperationFinishedSelector(state, 'transactions');

/** Whether older activity can still be fetched; null while nobody knows when the account began. */
export const hasMoreActivitySelector = createDaySelector(
  [userDateCreatedSelector, earliestDateFetchedSelector],
  (userDateCreated, earliestDate) =>
    // The back-end counts days in another time zone, so the day before belongs to the account too.
    userDateCreated && earliestDate > subDays(userDateCreated, 1),
);

const transactionItemsSelector = createSelector(
  [sortedTransactionsSelector],
  transformTransactionsToActivityFeedItems,
);

const statementItemsSelector = createDaySelector(
  [statementsFeedDataListSelector, earliestDateFetchedSelector],
  (statements, windowStart) =>
    transformStatementsToActivityFeedItems(
      statements.filter(({date}) => date !== null && date > windowStart),
    ),
);

const earningsItemsSelector = createSelector(
  [rewardsSelector, offerEarningsSelector],
  transformEarningsToActivityFeedItems,
);

const offerItemsSelector = createSelector([offerAuthEventsSelector], transformOffersToActivityFeedItems);

const paymentItemsSelector = createDaySelector(
  [
    getFeatureFlagValue(FeatureFlag.USE_PAYMENTS_MICRO_SERVICE),
    paymentsSelector,
    processorPaymentsListSelector,
    earliestDateFetchedSelector,
  ],
  (hasPaymentsService, payments, processorPayments, windowStart) => [
    ...(hasPaymentsService ? transformPaymentsToActivityFeedItems(payments, windowStart) : []),
    ...transformLegacyPaymentsToActivityFeedItems(processorPayments, windowStart),
  ],
);

const newMemberItemsSelector = createDaySelector(
  [
    cardProgramSelector,
    cardStatusSelector,
    earliestDateFetchedSelector,
    hasMoreActivitySelector,
    isTransactionRequestCompleteSelector,
    sortedTransactionsSelector,
    userDateCreatedSelector,
  ],
  (
    cardProgram,
    cardStatus,
    earliestDateFetched,
    isMoreActivity,
    isTransactionRequestComplete,
    transactions,
    userDateCreated,
  ) =>
    generateNewMemberActivityFeedItems({
      cardProgram,
      cardStatus,
      earliestDateFetched,
      isMoreActivity,
      isTransactionRequestComplete,
      transactions,
      userDateCreated,
    }),
);

/** All account activity, newest first, and a new member's first steps at its end. */
export const activityFeedSelector = createDaySelector(
  [
    transactionItemsSelector,
    statementItemsSelector,
    earningsItemsSelector,
    offerItemsSelector,
    paymentItemsSelector,
    newMemberItemsSelector,
  ],
  (transactions, statements, earnings, offers, payments, newMemberItems): ActivityFeedItem[] => [
    ...mergeNewestFirst(transactions, [...statements, ...earnings, ...offers, ...payments]),
    ...newMemberItems,
  ],
);

export const filteredActivityFeedSelector = createDaySelector([activityFeedSelector], listsByFilter);

const transformStatementsToActivityFeedItems = (statements: readonly StatementFeedEntry[]): StatementItem[] =>
  statements.map((statement, index) => ({
    source: 'statement',
    record: statement,
    id: `statement-${statement.date?.getTime()}`,
    type: ActivityFeedTypes.STATEMENT,
    time: statement.date?.getTime() ?? 0,
    isLatest: index === 0,
  }));
