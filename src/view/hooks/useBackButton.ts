import {useEffect, useEffectEvent} from 'react';
import {BackHandler, Platform} from 'react-native';

/**
 * Takes the presses of Android's back key while the calling component shows. The component that came last is
 * asked first; when it answers false, the press goes on to the one before.
 */
export function useBackButton(onBack: () => boolean): void {
  const answer = useEffectEvent(onBack);
  useEffect(() => {
    if (Platform.OS === 'web') return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, []);
}
