import type {ReactNode} from 'react';

export interface SlidingProps {
  children?: ReactNode;
  /** How far from its place the content stands, in pixels. */
  offset: number;
}
