import {dollarsToCents} from '#/services/money';
import {ToolTipStyle} from '#/view/components/notices/Tooltip';

/**
 * How far the fills of the bar reach, in per cent of the credit limit. Each begins where the one before ends, so
 * the widths add up: 10, 30 and 20 % give 10, 40 and 60.
 */
export function getBarWidths(amounts: readonly number[], creditLimit: number): number[] {
  let total = 0;
  return amounts.map(amount => {
    if (dollarsToCents(amount) < 0) return 0;
    total += shareOf(amount, creditLimit);
    return total;
  });
}

/** In pixels: the smallest amounts stay visible, and each of them beside the one before. */
export function getMinimumWidths(amounts: readonly number[]): number[] {
  let width = 10;
  return amounts.map(amount => {
    if (dollarsToCents(amount) <= 0) return 0;
    width += 10;
    return width;
  });
}

/** Where this cycle's charges would end if they used up the spending plan, in per cent of the bar. */
export const getSpendingPlanWidth = (
  planAmount: number | null,
  creditLimit: number,
  remainingBalanceWidth: number,
) => (planAmount === null ? 0 : Math.min(98, shareOf(planAmount, creditLimit) + remainingBalanceWidth));

/** Near the ends of the bar the tooltip leans inwards. */
export function getTooltipStyle(position: number): ToolTipStyle {
  if (position < 15) return ToolTipStyle.LEFT;
  return position > 85 ? ToolTipStyle.RIGHT : ToolTipStyle.CENTER;
}

/** Nothing can be a share of no limit at all. */
const shareOf = (amount: number, creditLimit: number) => (creditLimit > 0 ? (amount / creditLimit) * 100 : 0);
