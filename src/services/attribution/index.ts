import {logError} from '../logger';
import {settings} from '../settings';
import {noteSilentService} from '../silentService';
import type {ListenToAttributionLinks} from './types';

export const listenToAttributionLinks: ListenToAttributionLinks = handler => {
  if (!settings.ATTRIBUTION_KEY) {
    noteSilentService('Attribution', 'ATTRIBUTION_KEY');
    return () => {};
  }
  // Its module looks for its native half as soon as it loads, and builds without a key have none.
  const subscription = import('react-native-branch').then(({default: branch}) => branch.subscribe(handler));
  subscription.catch(logError);
  return () => {
    subscription.then(unsubscribe => unsubscribe()).catch(logError);
  };
};
