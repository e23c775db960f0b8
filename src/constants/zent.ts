/** Months of a full streak of on-time payments. */
export const FULL_STREAK_LENGTH = 6;
/** Percentage of the statement balance that a payment of the streak must reach, unless the minimum is more. */
export const ZENT_PAYDOWN_RATE = 15;
/** The least, in dollars, that a credit-limit increase may be. */
export const ZENT_ESTIMATED_CREDIT_LIMIT_INCREASE = 50;
/** Where events of the programme's screens come from. */
export const TRACKING_LOCATION = 'zent';
