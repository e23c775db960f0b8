import {type ConditionProps, When} from './When';

/** Shows its children while the condition is false. */
export const Unless = ({condition, children}: ConditionProps) => (
  <When condition={!condition}>{children}</When>
);
