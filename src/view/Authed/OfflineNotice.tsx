import {useSyncExternalStore} from 'react';
import {View} from 'react-native';
import {commonTexts} from '#/copy/common';
import {isOffline, listenToNetwork} from '#/services/online';
import {Notification, NotificationStyle} from '#/view/components/notices/Notification';
import {useLongWait} from '#/view/hooks/useLongWait';

/** Says why nothing more comes. A lift or a short tunnel is not worth a word. */
export function OfflineNotice() {
  const isLost = useLongWait(useSyncExternalStore(listenToNetwork, isOffline));
  return (
    <View aria-live="polite">
      {isLost && (
        <Notification
          iconName="ic_circle_exclamation"
          innerText={commonTexts.offline}
          notificationStyle={NotificationStyle.white}
        />
      )}
    </View>
  );
}
