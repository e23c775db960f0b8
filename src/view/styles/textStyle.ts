import {Platform, type TextStyle} from 'react-native';
import theme, {type ColorName, type FontWeightName} from './theme';

export const sizeMap = {
  xxs: {fontSize: 11, lineHeight: '16px'},
  xs: {fontSize: 13, lineHeight: '16px'},
  small: {fontSize: 14, lineHeight: '20px'},
  medSmall: {fontSize: 15, lineHeight: '20px'},
  medium: {fontSize: 17, lineHeight: '24px'},
  large: {fontSize: 20, lineHeight: '28px'},
  xl: {fontSize: 28, lineHeight: '36px'},
  xxl: {fontSize: 42, lineHeight: '48px'},
} as const;

export type TextSizeName = keyof typeof sizeMap;
type Align = TextStyle['textAlign'];
type Transform = TextStyle['textTransform'];
type Width = TextStyle['width'];

export const DEFAULT_TEXT_ALIGN: Align = 'left';
export const DEFAULT_TEXT_COLOR: ColorName = 'black';
export const DEFAULT_TEXT_OPACITY = 1;
export const DEFAULT_TEXT_SIZE: TextSizeName = 'medium';
export const DEFAULT_TEXT_TRANSFORM: Transform = 'none';
export const DEFAULT_TEXT_WEIGHT: FontWeightName = 'regular';
export const DEFAULT_TEXT_WIDTH: Width = 'auto';

export const getTextAlign = (align?: Align | null) => align ?? DEFAULT_TEXT_ALIGN;

export const getTextColor = (color?: ColorName | null): string => theme.colors[color ?? DEFAULT_TEXT_COLOR];

export const getTextOpacity = (opacity?: number | null) =>
  Math.min(1, Math.max(0, opacity ?? DEFAULT_TEXT_OPACITY));

export const getTextSize = (size?: TextSizeName | null) => sizeMap[size ?? DEFAULT_TEXT_SIZE].fontSize;

/**
 * The size of a large amount. Phones fit it into its line themselves; browsers can't, so there it gives way to a
 * narrow window.
 */
export const getAmountSize = (pixels: number) =>
  Platform.OS === 'web' ? (`min(${pixels}px, 12.5vw)` as unknown as number) : pixels;

export const getLineHeight = ({
  lineHeight,
  size,
}: {
  lineHeight?: number | null;
  size?: TextSizeName | null;
}) => (lineHeight == null ? sizeMap[size ?? DEFAULT_TEXT_SIZE].lineHeight : `${lineHeight}px`);

export const getTextTransform = (transform?: Transform | null) => transform ?? DEFAULT_TEXT_TRANSFORM;

export const getTextWeight = (weight?: FontWeightName | null): string =>
  theme.fonts[weight ?? DEFAULT_TEXT_WEIGHT];

export const getTextWidth = (width?: Width | null) => width ?? DEFAULT_TEXT_WIDTH;
