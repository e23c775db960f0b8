import type {CSSProperties, SyntheticEvent} from 'react';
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
  opacity,
  resizeMode = 'cover',
  source,
  width = 0,
}: CustomImageProps) {
  const look = {
    backgroundColor: backgroundColor && theme.colors[backgroundColor],
    borderColor: borderColor && theme.colors[borderColor],
    borderRadius,
    borderStyle: 'solid',
    borderWidth: borderWidth ?? 0,
    boxSizing: 'border-box',
    flexShrink: 0,
    objectFit: resizeMode,
    opacity,
    ...(fullSize ? {height: '100%', inset: 0, position: 'absolute', width: '100%'} : {height, width}),
  } as CSSProperties;
  return source ? (
    <img alt={alt} draggable={false} onError={hide} key={source} onLoad={onLoad} src={source} style={look} />
  ) : (
    <div style={look} />
  );
}

/** Browsers would mark the place of a picture that never comes. */
const hide = ({currentTarget}: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.visibility = 'hidden';
};
