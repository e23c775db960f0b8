import {Image, type ImageProps, type ImageStyle, StyleSheet} from 'react-native';

export interface CustomImageProps extends Pick<ImageStyle, 'borderColor' | 'borderRadius' | 'borderWidth'> {
  /** The picture's address; an empty one draws nothing. */
  source: string;
  /** In pixels; a picture without a size is invisible. */
  width?: number;
  height?: number;
  /** Fills its parent. */
  fullSize?: boolean;
  backgroundColor?: string;
  opacity?: number;
  resizeMode?: ImageProps['resizeMode'];
  /** What screen readers say; the empty text for a picture that only decorates. */
  alt?: string;
  /** Tells that the picture has come. */
  onLoad?: () => void;
}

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
  // Browsers get no `alt` from the platform's image, and phones would stop at a picture with an empty one.
  const words = alt && ({accessibilityLabel: alt, accessibilityRole: 'image', accessible: true} as const);
  return (
    <Image
      {...(words || undefined)}
      onLoad={onLoad}
      resizeMode={resizeMode}
      source={source ? {uri: source} : undefined}
      style={[
        fullSize ? StyleSheet.absoluteFill : {height, width},
        borderColor ? {borderColor} : undefined,
        borderWidth ? {borderWidth} : undefined,
        borderRadius ? {borderRadius} : undefined,
        backgroundColor ? {backgroundColor} : undefined,
        {opacity},
      ]}
    />
  );
}
