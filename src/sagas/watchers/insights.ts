import {actionTypes} from '#/actions/actionTypes';
import {fetchInsightsData} from '../fetchInsightsDataSaga';
import type {Watcher} from './types';

export const insightsWatchers: readonly Watcher[] = [
  {types: actionTypes.SET_INSIGHTS_DATE, mode: 'latest', task: fetchInsightsData},
];
