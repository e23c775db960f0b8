/*
 * Holds the fixed rows of a new member's first events, looked up by event name; the subtitle is
 * added by the code that reads them. The Record type demands a row for each event.
 */
import {ANNUAL_FEE_AMOUNT} from '#/constants/card';
import {copy} from '#/copy/copy';
import type {NewMemberEvent} from '#/selectors/activityFeed/types';
import type {FeedRow} from '#/view/components/rows/FeedItem';

const {newMember} = copy.activityFeed;

/**
 * The annual fee is the only row with an amount, and it has a dashed icon where the others have an
 * image.
 */
export const newMemberRows: Record<NewMemberEvent, Omit<FeedRow, 'id'>> = {
  accountCreated: {title: newMember.accountCreated, image: 'accountCreated'},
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
  approved: {title: newMember.approved, image: 'approved'},
  cardActivated: {title: newMember.cardActivated, image: 'cardActivated'},
  cardShipped: {title: newMember.cardShipped, image: 'cardShipped'},
  transactionsPlaceholder: {title: newMember.transactionsPlaceholder, image: 'feedAlert'},
};
