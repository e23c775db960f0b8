import {getToday, RelativeDate} from '#/constants/dates';
import {productInteractionNames} from '#/constants/productInteractions';
import type {RootState} from '#/reducers/root/types';
import {validCardStatusSelector} from './card';
import {memberPendingClosureSelector, shouldShowMemberRepricingSelector} from './memberRepricingDecision';
import {productInteractionLastInteractionDateSelector} from './productInteractions';

export const incomeSelector = (state: RootState) => state.income;

/** The back-end wants the income stated again, and nothing more pressing concerns the account. */
export const isValidMemberIncomeOutdated = (state: RootState): boolean =>
  incomeSelector(state).shouldUpdate &&
  validCardStatusSelector(state) &&
  !memberPendingClosureSelector(state) &&
  !shouldShowMemberRepricingSelector(state);

/** When the member last saw the form, wherever it was opened. */
const lastPromptSelector = productInteractionLastInteractionDateSelector(
  productInteractionNames.INCOME_UPDATE_MODAL_DISMISSED,
);

export function hasFiveMonthsPassedSinceLastModalPrompt(state: RootState): boolean {
  const lastPrompt = lastPromptSelector(state);
  return !lastPrompt || new RelativeDate(lastPrompt).add.months(5).isSameDayOrBefore(getToday());
}

export function overThirtyDaysSinceCTAShown(state: RootState): boolean {
  const lastPrompt = lastPromptSelector(state);
  return !lastPrompt || new RelativeDate(lastPrompt).add.days(30).isBefore(getToday());
}

/** The form comes by itself every five months, and for thirty days after that there is a card that leads to it. */
export const shouldRenderUpdateModalSelector = (state: RootState): boolean =>
  isValidMemberIncomeOutdated(state) && hasFiveMonthsPassedSinceLastModalPrompt(state);

export const shouldRenderUpdateCardSelector = (state: RootState): boolean =>
  isValidMemberIncomeOutdated(state) && !overThirtyDaysSinceCTAShown(state);
