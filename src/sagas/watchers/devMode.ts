import {actionTypes} from '#/actions/actionTypes';
import {devModeSaga} from '../devModeSaga';
import type {Watcher} from './types';

export const devModeWatchers: readonly Watcher[] = [
  {
    types: [actionTypes.__DEV__SET_API, actionTypes.__DEV__SET_PERSONA],
    mode: 'every',
    task: devModeSaga,
    outlivesSession: true,
  },
];
