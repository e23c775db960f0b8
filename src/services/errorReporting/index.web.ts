import {loadLater} from '../lateClient';
import {settings} from '../settings';
import {noteSilentService} from '../silentService';
import {makeClientOptions} from './clientOptions';
import type {StartErrorReporting} from './types';

export const startErrorReporting: StartErrorReporting = tags => {
  const dsn = settings.SENTRY_PUBLIC_DSN_WEB_PROD;
  if (!dsn) {
    noteSilentService('Error reporting', 'SENTRY_PUBLIC_DSN_WEB_PROD');
    return null;
  }
  const withClient = loadLater(async () => {
    const Sentry = await import('./reportClient');
    Sentry.init({...makeClientOptions(), dsn});
    Sentry.setTags(tags);
    return Sentry;
  });
  return {
    captureException: (error, hint) => withClient(client => client.captureException(error, hint)),
    captureMessage: (message, level) => withClient(client => client.captureMessage(message, level)),
    setUser: user => withClient(client => client.setUser(user)),
  };
};
