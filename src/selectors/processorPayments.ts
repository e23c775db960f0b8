import {createSelector} from 'reselect';
import {getToday} from '#/constants/dates';
import {processorPaymentStatusCodes} from '#/constants/payments';
import {newestFirst} from '#/reducers/root/newestFirst';
import type {ProcessorPayment} from '#/reducers/root/processorPayments';
import type {RootState} from '#/reducers/root/types';
import {createDaySelector} from './createDaySelector';
import {isInPaymentCycleOf} from './statementCycles';
import {closedStatementDateSelector, closedStatementSelector} from './statements';

export const processorPaymentsIdsSelector = (state: RootState) => state.processorPayments.result.payments;
export const processorPaymentsEntitiesSelector = (state: RootState) =>
  state.processorPayments.entities.payments;

/** Newest first, as are all lists made from it. */
export const processorPaymentsListSelector = createSelector(
  [processorPaymentsIdsSelector, processorPaymentsEntitiesSelector],
  (ids, payments) =>
    newestFirst(
      ids.map(id => payments[id]!),
      ({date}) => date,
    ),
);

export const hasProcessingPaymentSelector = createSelector([processorPaymentsListSelector], payments =>
  payments.some(payment => payment.onHold || isInProgress(payment)),
);

/**
 * Payments made since the last statement closed; all of them before the first. Those in progress always count,
 * as payments of today.
 */
export const postedPaymentsAfterClosedStatementSelector = createDaySelector(
  [processorPaymentsListSelector, closedStatementDateSelector, getToday],
  (payments, statementDate, today) =>
    statementDate === null
      ? payments
      : payments
          .filter(
            payment =>
              isInProgress(payment) ||
              (isProcessed(payment) && payment.date !== null && payment.date > statementDate),
          )
          .map(payment => (isInProgress(payment) ? {...payment, date: today} : payment)),
);

/** Processed payments that posted from the closed statement's day to its due day. */
export const postedPaymentsThisPaymentCycleSelector = createSelector(
  [closedStatementSelector, processorPaymentsListSelector],
  (statement, payments) => {
    const isInPaymentCycle = isInPaymentCycleOf(statement);
    return payments.filter(payment => isProcessed(payment) && isInPaymentCycle(payment.postedDate));
  },
);

const isInProgress = ({status}: ProcessorPayment) =>
  status === processorPaymentStatusCodes.inprogress.statusName;
const isProcessed = ({status}: ProcessorPayment) =>
  status === processorPaymentStatusCodes.processed.statusName;
