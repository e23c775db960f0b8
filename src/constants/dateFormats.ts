/** The zone of business days, posting dates and the cut-off for same-day payments. */
export const BUSINESS_TIME_ZONE = 'America/New_York';

/** A date without a time, as it goes to the back-end: 2021-03-05. */
export const DATE_FORMAT_SHORT = 'yyyy-MM-dd';
/** An instant that we write ourselves: 2021-03-05T14:07:09.123-05:00. */
export const DATE_FORMAT_ISO = "yyyy-MM-dd'T'HH:mm:ss.SSSxxx";
/** 2021-03-05T14:07:09-05:00 */
export const DATE_FORMAT_ISO_SECONDS_WITH_OFFSET = "yyyy-MM-dd'T'HH:mm:ssxxx";
/** 2021-03 */
export const DATE_FORMAT_YEAR_MONTH = 'yyyy-MM';
/** Mar 5 */
export const DATE_FORMAT_MONTH_DAY = 'MMM d';
/** Mar 5 */
export const MONTH_DAY_FORMAT = DATE_FORMAT_MONTH_DAY;
/** Mar 5, 2021 */
export const MONTH_DAY_YEAR_FORMAT = 'MMM d, yyyy';
/** 03/05/21 */
export const DATE_FORMAT_MONTH_DAY_YEAR = 'MM/dd/yy';
/** Mar 5th */
export const DATE_FORMAT_SHORT_EASY = 'MMM do';
/** 5th */
export const DATE_FORMAT_ORDINAL = 'do';
/** Mar */
export const ABBREVIATED_MONTH_FORMAT = 'MMM';
/** March */
export const FULL_MONTH_FORMAT = 'MMMM';
