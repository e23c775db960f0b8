import type {ReactNode} from 'react';

export interface ConditionProps {
  condition: unknown;
  children?: ReactNode;
}

/** Shows its children while the condition is true, in the language's own sense of it. */
export const When = ({condition, children}: ConditionProps) => (condition && children ? children : null);
