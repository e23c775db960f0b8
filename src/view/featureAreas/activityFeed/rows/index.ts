/*
 * Translates a feed item into the texts, icon and colours of its row. rowOf adds the id to what
 * contentOf picks by source; transactions and new-member events have their rows composed in
 * neighbouring modules, the rest are composed here. The current day is passed in, and decides how
 * dates are worded.
 */
import {format} from 'date-fns/format';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import type {ActivityFeedItem, PaymentDetails} from '#/selectors/activityFeed/types';
import {formatCreditAmount, formatDollarsDisplay} from '#/services/format';
import type {FeedRow} from '#/view/components/rows/FeedItem';
import {newMemberRows} from './newMemberRows';
import {getDayText, getTimestamp} from './timestamps';
import {transactionRow} from './transactionRow';

/** What the row of a feed item shows. The rate is that of the cash back which a transaction has earned. */
export const rowOf = (item: ActivityFeedItem, today: Date, cashbackRate?: string): FeedRow => ({
  id: item.id,
  ...contentOf(item, today, cashbackRate),
});

function contentOf(item: ActivityFeedItem, today: Date, cashbackRate?: string): Omit<FeedRow, 'id'> {
  switch (item.source) {
    case 'transaction':
      return transactionRow(item, today, cashbackRate);
    case 'payment':
      return paymentRow(item.record);
    // Worded by day even when it is today, where earnings and offers would tell the time passed.
    case 'statement':
      return {
        title: copy.activityFeed.statement(item.record.displayLabel),
        subtitle: getDayText(item.record.date, today),
        icon: 'ic_download',
      };
    // Rewards and offers are told as one sum: 3 and 1.5 make a title with 4.5 dollars.
    case 'earnings':
      return {
        title: copy.activityFeed.cashBack(
          formatDollarsDisplay(item.record.rewardsAmount + item.record.offersAmount),
        ),
        subtitle: getTimestamp(item.record.transactionDate, today),
        icon: 'ic_dollar',
        iconBackgroundColor: 'lightestGreen',
      };
    case 'offer':
      return {
        title: item.record.merchant,
        subtitle: getTimestamp(item.record.transactionDate, today),
        value: copy.perks.cardLinkedOffers.activityFeed.value,
        icon: 'ic_bag',
        iconBackgroundColor: 'lightestGreen',
      };
    // Only the annual fee's placeholder has a date, and that is always today's; the other events
    // leave the line empty.
    case 'newMember':
      return {
        ...newMemberRows[item.record],
        subtitle: item.record === 'annualFeePlaceholder' ? format(today, MONTH_DAY_FORMAT) : null,
      };
  }
}

/**
 * The date never gets a year, and a missing one stays empty. A failed or canceled payment is told
 * apart by its blue ground, and only a finished one has its amount highlighted.
 */
const paymentRow = (payment: PaymentDetails): Omit<FeedRow, 'id'> => ({
  title: payment.isAutopay ? copy.transaction.type.autoPay : copy.transaction.type.payment,
  subtitle: payment.date && format(payment.date, MONTH_DAY_FORMAT),
  value: formatCreditAmount(payment.amount),
  highlightValueText: payment.isFinishedPayment,
  valueSubtext: payment.statusText,
  icon: 'ic_dollar',
  iconBackgroundColor: payment.isPaymentFailed || payment.isCanceled ? 'lightestBlue' : 'lightestGreen',
});
