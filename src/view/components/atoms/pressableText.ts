import {type GestureResponderEvent, Platform, type TextProps} from 'react-native';
import {browserLinkProps} from './browserLink';

/** What a pressable text needs: browsers give it neither focus nor the Enter key by themselves, unless it is a link. */
export const pressableTextProps = (
  onPress: (event: GestureResponderEvent) => void,
  href?: string,
): TextProps => ({
  accessibilityRole: 'link',
  onPress,
  ...(Platform.OS === 'web' &&
    (browserLinkProps(href, onPress) ?? {
      tabIndex: 0,
      onKeyDown: (event: {key: string; preventDefault: () => void}) => {
        if (event.key !== 'Enter') return;
        // Or the browser clicks a pressable card around the text too.
        event.preventDefault();
        onPress(event as never);
      },
    })),
});
