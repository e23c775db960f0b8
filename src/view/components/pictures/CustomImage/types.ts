import type {ImageStyle} from 'react-native';
import type {ColorName} from '#/view/styles/theme';

export interface CustomImageProps extends Pick<ImageStyle, 'borderRadius' | 'borderWidth'> {
  /** The picture's address; an empty one draws nothing. */
  source: string;
  /** In pixels; a picture without a size is invisible. */
  width?: number;
  height?: number;
  /** Fills its parent. */
  fullSize?: boolean;
  backgroundColor?: ColorName;
  borderColor?: ColorName;
  opacity?: number;
  resizeMode?: 'contain' | 'cover';
  /** What screen readers say; the empty text for a picture that only decorates. */
  alt?: string;
  /** Tells that the picture has come. */
  onLoad?: () => void;
}
