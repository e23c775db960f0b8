import {Platform} from 'react-native';
import {updates} from '#/services/updates';

/** Channels by which members get the application. A browser has none: there the build alone decides. */
export const isLiveChannel = (): boolean =>
  Platform.OS === 'web' || updates.channel === 'eas-production' || updates.channel === 'eas-staging';
