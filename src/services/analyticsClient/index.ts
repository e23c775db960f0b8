import type {JsonMap} from '@segment/analytics-react-native';
import {Platform} from 'react-native';
import {loadLater} from '../lateClient';
import {runtimeFlags} from '../runtimeFlags';
import {settings} from '../settings';
import {noteSilentService} from '../silentService';
import {withApplicationContext} from './applicationContext';
import type {CreateSegmentClient} from './types';

export const createSegmentClient: CreateSegmentClient = () => {
  const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';
  const setting = `SEGMENT_${platform}_${runtimeFlags.PROD ? 'PROD' : 'STAGING'}` as const;
  const writeKey = settings[setting];
  if (!writeKey) {
    noteSilentService('Analytics', setting);
    return null;
  }
  const withClient = loadLater(async () => {
    const {createClient} = await import('@segment/analytics-react-native');
    return createClient({
      debug: settings.ENABLE_SEGMENT_TRACKING_EVENT_LOGS,
      trackAppLifecycleEvents: true,
      writeKey,
    });
  });
  return {
    identify: (userId, traits) => withClient(client => client.identify(userId, traits as JsonMap)),
    reset: () => withClient(client => client.reset()),
    screen: (name, properties) => withClient(client => client.screen(name, properties as JsonMap)),
    track: (event, properties) =>
      withClient(client => client.track(event, withApplicationContext(properties) as JsonMap)),
    user: {get: () => withClient(client => client.userInfo.get())},
  };
};
