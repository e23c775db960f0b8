import {namesAsValues, type ValueOf} from './namesAsValues';

/** Progress of a back-end operation. */
export const FETCH_STATUS = namesAsValues('FAIL', 'FETCHING', 'NOT_YET_FETCHED', 'SUCCESS');
export type FETCH_STATUS = ValueOf<typeof FETCH_STATUS>;
