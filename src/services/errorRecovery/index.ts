import {deleteItemAsync, getItem, setItem} from 'expo-secure-store';
import {logError} from '../logger';
import type {ErrorRecovery} from './types';

const MARK = 'fatalError';

export const errorRecovery: ErrorRecovery = {
  watch() {
    const endApplication = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      try {
        // The one store that writes at once: nothing that takes its time gets done any more.
        if (isFatal) setItem(MARK, MARK);
      } finally {
        endApplication(error, isFatal);
      }
    });
  },
  wasRestarted() {
    const isMarked = getItem(MARK) !== null;
    if (isMarked) deleteItemAsync(MARK).catch(logError);
    return isMarked;
  },
};
