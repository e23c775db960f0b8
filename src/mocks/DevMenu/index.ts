import {Platform} from 'react-native';
import {firstScreen} from '#/services/firstScreen';
import {onDemand} from '#/view/components/loading/onDemand';

/** The developer menu. It comes after the first screen, and a production web build has no trace of it. */
export const DevMenuModal =
  Platform.OS === 'web' && process.env.EXPO_PUBLIC_APP_ENV === 'production'
    ? null
    : onDemand(async () => {
        await firstScreen;
        return (await import('./DevMenuModal')).DevMenuModal;
      });
