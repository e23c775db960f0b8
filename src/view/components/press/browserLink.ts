import {type GestureResponderEvent, Platform} from 'react-native';
import {addressOf} from '#/services/history/addressOf';
import {canOpen} from '#/services/openBySystem';

type Press = (event: GestureResponderEvent) => unknown;

/**
 * What makes a control a real link in the browser: its address can be seen, copied and opened in another tab. A plain
 * press is still the application's, which goes there without loading the page anew.
 */
export function browserLinkProps(address: string | null | undefined, onPress?: Press | null) {
  if (Platform.OS !== 'web' || !address) return undefined;
  const isPath = address.startsWith('/');
  if (!isPath && !canOpen(address)) return undefined;
  return {
    accessibilityRole: 'link',
    href: isPath ? addressOf(address) : address,
    onPress: (event: GestureResponderEvent) => {
      const {ctrlKey, metaKey, shiftKey} = event as unknown as MouseEvent;
      if (ctrlKey || metaKey || shiftKey) return;
      event.preventDefault();
      onPress?.(event);
    },
  } as const;
}
