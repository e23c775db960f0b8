import {DAYS_PAST_DUE_CHARGE_OFF_LIMIT} from '#/constants/card';
import type {RootState} from '#/reducers/root/types';
import {delinquentTotalDaysSelector} from './card';
import {hasDeclaredBankruptcySelector} from './user';

/** Payments no longer bring the card back. */
export const isChargedOffOrBankruptSelector = (state: RootState) =>
  hasDeclaredBankruptcySelector(state) === true ||
  (delinquentTotalDaysSelector(state) ?? 0) > DAYS_PAST_DUE_CHARGE_OFF_LIMIT;
