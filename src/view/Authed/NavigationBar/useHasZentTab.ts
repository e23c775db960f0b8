import {useEffect} from 'react';
import {Platform} from 'react-native';
import {operationResponseCountSelector} from '#/selectors/operations';
import {browserStore} from '#/services/browserStore';
import {logError} from '#/services/logger';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';

/**
 * Whether the member has the tab of the programme. A reloaded page shows its tabs before the back-end has said so; they
 * are those of the last time then, since a tab that comes later would push the others from under the finger.
 */
export function useHasZentTab(): boolean {
  const isOn = Boolean(useFeatureFlag('ZENT'));
  const isKnown = useAppSelector(state => operationResponseCountSelector(state, 'getFeatureFlags') > 0);
  useEffect(() => {
    if (isKnown && Platform.OS === 'web') {
      AsyncStorage.set(storageKeys.HAS_ZENT_TAB, String(isOn)).catch(logError);
    }
  }, [isKnown, isOn]);
  return isOn || (!isKnown && hadTab());
}

const hadTab = () => Platform.OS === 'web' && browserStore.get(storageKeys.HAS_ZENT_TAB) === 'true';
