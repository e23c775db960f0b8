import {createClient, type JsonMap} from '@segment/analytics-react-native';
import {Platform} from 'react-native';
import {logError} from '../logger';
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
  try {
    const client = createClient({
      debug: settings.ENABLE_SEGMENT_TRACKING_EVENT_LOGS,
      trackAppLifecycleEvents: true,
      writeKey,
    });
    return {
      identify: (userId, traits) => client.identify(userId, traits as JsonMap),
      reset: () => client.reset(),
      screen: (name, properties) => client.screen(name, properties as JsonMap),
      track: (event, properties) => client.track(event, withApplicationContext(properties) as JsonMap),
      user: client.userInfo,
    };
  } catch (error) {
    logError(error);
    return null;
  }
};
