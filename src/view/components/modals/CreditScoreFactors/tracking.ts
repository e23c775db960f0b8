export const TRACKING_LOCATION = 'credit-score-factors';
