import type {ReactNode} from 'react';

export interface AnimatedChildrenWrapperProps {
  centerContent?: boolean;
  children?: ReactNode;
  /** Lets the content slide in from the right. */
  loading?: boolean;
  useDefaultPadding?: boolean;
}
