import {Platform} from 'react-native';
import {updates} from '#/services/updates';

/**
 * Whether members get the application by its channel of updates. Browsers, and phone builds without updates over the
 * air, have no channel: there the build alone decides.
 */
export const isLiveChannel = (): boolean =>
  Platform.OS === 'web' || !updates.channel || ['eas-production', 'eas-staging'].includes(updates.channel);
