import {ANNUAL_FEE_AMOUNT} from '#/constants/card';
import {copy} from '#/copy/copy';
import type {NewMemberEvent} from '#/selectors/activityFeed/types';
import type {FeedRow} from '#/view/components/atoms/FeedItem';

export const newMemberRows: Record<NewMemberEvent, Omit<FeedRow, 'id'>> = {
  accountCreated: {title: 'Account created', image: 'accountCreated'},
  annualFeePlaceholder: {
    title: copy.transaction.type.annualFee,
    value: `$${ANNUAL_FEE_AMOUNT}`,
    valueSubtext: copy.transaction.status.pending,
    icon: 'ic_statement',
    iconProps: {
      backgroundColor: 'lighterGrayEEE',
      border: {color: 'gray', style: 'dashed'},
      color: 'gray',
    },
  },
  approved: {title: 'Approved for Tovra', image: 'approved'},
  cardActivated: {title: 'Card activated', image: 'cardActivated'},
  cardShipped: {title: 'Card is on the way', image: 'cardShipped'},
  transactionsPlaceholder: {title: 'Transactions will appear here', image: 'feedAlert'},
};
