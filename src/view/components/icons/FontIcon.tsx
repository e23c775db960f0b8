import {Platform, type StyleProp, Text, type TextStyle} from 'react-native';
import {logError} from '#/services/logger';
import type {ColorName} from '#/view/styles/theme';
import {ICON_MAP, type IconName} from './iconMap';
import {glyphStyleOf, type IconSize} from './iconStyles';

export interface FontIconProps {
  /** Back-end records name icons too, so any text may come here. */
  iconName?: IconName | (string & {});
  color?: ColorName;
  size?: IconSize;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A glyph of the icon font. It decorates: what it means has to stand beside it, or on the control around it. */
export function FontIcon({iconName = '', color, size, style, testID = FontIcon.testID}: FontIconProps) {
  const glyph = ICON_MAP.get(iconName);
  if (!glyph) {
    logError(`FontIcon called with a non-existent iconName: ${iconName}`);
    return null;
  }
  return (
    <Text
      {...(Platform.OS === 'web'
        ? {'aria-hidden': true}
        : {accessible: false, importantForAccessibility: 'no'})}
      allowFontScaling={false}
      style={[glyphStyleOf(color, size), style]}
      testID={testID}
    >
      {glyph}
    </Text>
  );
}

FontIcon.testID = 'FontIconTestID';
