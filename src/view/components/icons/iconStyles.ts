import {StyleSheet, type TextStyle} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';

export const ICON_FONT_SIZE_MAP = {
  xxs: '14px',
  xs: '18px',
  small: '20px',
  medium: '24px',
  large: '30px',
} as const;
export const BACKGROUND_SIZE_MAP = {xs: '24px', small: '32px', medium: '40px', large: '48px'} as const;

export type IconSize = keyof typeof ICON_FONT_SIZE_MAP;
export type IconBackgroundSize = keyof typeof BACKGROUND_SIZE_MAP;

export const DEFAULT_COLOR: ColorName = 'darkGray';
export const DEFAULT_ICON_SIZE: IconSize = 'medium';

export const getColor = (color?: ColorName | null): string => theme.colors[color ?? DEFAULT_COLOR];
export const getSize = (size?: IconSize | null) => ICON_FONT_SIZE_MAP[size ?? DEFAULT_ICON_SIZE];
export const getBackgroundColor = (color?: ColorName | null): string =>
  color ? theme.colors[color] : 'transparent';

const looks = new Map<string, TextStyle>();

/** The style of a glyph, worked out once for all icons that look the same. */
export function glyphStyleOf(color?: ColorName, size?: IconSize): TextStyle {
  const key = `${color} ${size}`;
  const known = looks.get(key);
  if (known) return known;

  const {look} = StyleSheet.create<{look: TextStyle}>({
    look: {color: getColor(color), fontFamily: 'tovra-ui-font', fontSize: Number.parseInt(getSize(size), 10)},
  });
  looks.set(key, look);
  return look;
}
