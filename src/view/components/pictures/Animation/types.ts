import type {StyleProp, ViewStyle} from 'react-native';

export interface AnimationProps {
  /** An animation in the Lottie format. */
  source: object;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Called when an animation that does not loop has ended; at once where the member wants no motion. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}
