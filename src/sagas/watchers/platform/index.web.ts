import {actionTypes} from '#/actions/actionTypes';
import {handleAggregatorLoadingSaga} from '../../openLinkWidgetSagas';
import {watchHistory} from '../../routeWatcherSagas';
import type {Watcher} from '../types';

/** What only browsers have. */
export const platformWatchers: readonly Watcher[] = [
  {mode: 'always', task: watchHistory},
  {types: actionTypes.AGGREGATOR_LOADING, mode: 'every', task: handleAggregatorLoadingSaga},
];
