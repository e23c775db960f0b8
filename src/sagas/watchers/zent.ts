import {actionTypes} from '#/actions/actionTypes';
import {autopaySaga, bankLinkingSaga} from '../completeZentChallengeSagas';
import {fetchZentData} from '../fetchZentDataSaga';
import type {Watcher} from './types';

export const zentWatchers: readonly Watcher[] = [
  {
    // Payments to come count towards the streak, so it moves with them at once.
    types: [
      actionTypes.GET_FEATURE_FLAGS_SUCCEEDED,
      actionTypes.SCHEDULE_PAYMENT_SUCCEEDED,
      actionTypes.CANCEL_PAYMENT_SUCCEEDED,
      actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED,
      actionTypes.DISABLE_AUTOPAY_SUCCEEDED,
    ],
    mode: 'every',
    task: fetchZentData,
  },
  {types: actionTypes.SAVE_AUTOPAY_SETTINGS_SUCCEEDED, mode: 'latest', task: autopaySaga},
  {types: actionTypes.POST_CONNECTION_SUCCEEDED, mode: 'latest', task: bankLinkingSaga},
];
