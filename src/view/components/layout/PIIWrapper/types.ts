import type {ReactNode} from 'react';

export interface PIIWrapperProps {
  children?: ReactNode;
  /** Leaves the content out of the recording; otherwise it is masked there. */
  exclude?: boolean;
}
