import {actionTypes} from '#/actions/actionTypes';
import {autopaySaga, bankLinkingSaga} from '../completeZentChallengeSagas';
import type {Watcher} from './types';

export const zentWatchers: readonly Watcher[] = [
  {types: actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED, mode: 'latest', task: autopaySaga},
  {types: actionTypes.POST_CONNECTION_SUCCEEDED, mode: 'latest', task: bankLinkingSaga},
];
