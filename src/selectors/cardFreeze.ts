import {CardStatusCode} from '#/constants/card';
import type {RootState} from '#/reducers/root/types';
import {cardStatusSelector, delinquentTotalDaysSelector} from './card';

interface CardStanding {
  cardStatus: string | null;
  daysPastDue: number | null;
}

/** Members freeze an open card, and use a frozen one again unless they are behind with payments. */
export function shouldHideBasedOnStatus({cardStatus, daysPastDue}: CardStanding): boolean {
  if (cardStatus === CardStatusCode.OPEN) return false;
  return cardStatus !== CardStatusCode.LOST_CARD || Number(daysPastDue) > 0;
}

/** Whether there is nothing to freeze or unfreeze. */
export const isFreezeControlHiddenSelector = (state: RootState) =>
  shouldHideBasedOnStatus({
    cardStatus: cardStatusSelector(state),
    daysPastDue: delinquentTotalDaysSelector(state),
  });
