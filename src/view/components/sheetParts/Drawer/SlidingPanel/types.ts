import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface SlidingPanelProps {
  children?: ReactNode;
  /** How far down it hides. */
  height: number;
  isOpen: boolean;
  /** Called once the panel has gone down. */
  onHidden: () => void;
  style?: StyleProp<ViewStyle>;
}

export const SLIDE_MS = 250;
