import {type GestureResponderEvent, Platform, type TextProps} from 'react-native';
import {browserLinkProps} from './browserLink';
import {pressByKey} from './pressByKey';

/** What a pressable text needs: browsers give it neither focus nor the Enter key by themselves, unless it is a link. */
export const pressableTextProps = (
  onPress: (event: GestureResponderEvent) => void,
  href?: string,
): TextProps => ({
  accessibilityRole: 'link',
  onPress,
  ...(Platform.OS === 'web' &&
    (browserLinkProps(href, onPress) ?? {onKeyDown: pressByKey('link', onPress), tabIndex: 0})),
});
