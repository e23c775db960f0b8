/*
 * Holds the props that both variants of the turning wrapper take.
 */
import type {ReactNode} from 'react';

export interface TurningProps {
  children?: ReactNode;
  isTurned: boolean;
}
