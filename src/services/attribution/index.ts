import {logError} from '../logger';
import {settings} from '../settings';
import {noteSilentService} from '../silentService';
import type {ListenToAttributionLinks} from './types';

export const listenToAttributionLinks: ListenToAttributionLinks = handler => {
  if (!settings.ATTRIBUTION_KEY) {
    noteSilentService('Attribution', 'ATTRIBUTION_KEY');
    return () => {};
  }
  // Its module looks for its native half as soon as it loads, which only builds with a key have started.
  const subscription = import('react-native-branch').then(({default: branch}) => branch.subscribe(handler));
  subscription.catch(logError);
  return () => {
    subscription.then(unsubscribe => unsubscribe()).catch(logError);
  };
};
