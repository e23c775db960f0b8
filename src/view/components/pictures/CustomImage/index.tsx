import {Image, StyleSheet} from 'react-native';
import theme from '#/view/styles/theme';
import type {CustomImageProps} from './types';

/** A picture by its address. */
export function CustomImage({
  alt = 'icon',
  backgroundColor,
  borderColor,
  borderRadius,
  borderWidth,
  fullSize,
  height = 0,
  onLoad,
  opacity = 1,
  resizeMode,
  source,
  width = 0,
}: CustomImageProps) {
  // Screen readers would stop at a picture with an empty name.
  const words = alt && ({accessibilityLabel: alt, accessibilityRole: 'image', accessible: true} as const);
  return (
    <Image
      {...(words || undefined)}
      onLoad={onLoad}
      resizeMode={resizeMode}
      source={source ? {uri: source} : undefined}
      style={[
        fullSize ? StyleSheet.absoluteFill : {height, width},
        borderColor && {borderColor: theme.colors[borderColor]},
        borderWidth ? {borderWidth} : undefined,
        borderRadius ? {borderRadius} : undefined,
        backgroundColor && {backgroundColor: theme.colors[backgroundColor]},
        {opacity},
      ]}
    />
  );
}
