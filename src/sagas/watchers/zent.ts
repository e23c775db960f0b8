import {actionTypes} from '#/actions/actionTypes';
import {fetchZentData} from '../fetchZentDataSaga';
import type {Watcher} from './types';

export const zentWatchers: readonly Watcher[] = [
  {
    // A scheduled payment moves the streak at once.
    types: [actionTypes.GET_FEATURE_FLAGS_SUCCEEDED, actionTypes.SCHEDULE_PAYMENT_SUCCEEDED],
    mode: 'every',
    task: fetchZentData,
  },
];
