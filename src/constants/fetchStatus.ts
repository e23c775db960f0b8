import {namesAsValues, type ValueOf} from './namesAsValues';

/** Progress of a back-end operation. */
export const FETCH_STATUS = namesAsValues('FAIL', 'FETCHING', 'NOT_YET_FETCHED', 'SUCCESS');
export type FETCH_STATUS = ValueOf<typeof FETCH_STATUS>;

/** Progress that the slices of cash back and of linked banks keep themselves. */
export const FETCH_STATUSES = namesAsValues('notYetFetched', 'fetching', 'fetched', 'error');
export type FETCH_STATUSES = ValueOf<typeof FETCH_STATUSES>;
