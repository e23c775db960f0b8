import {Children, isValidElement} from 'react';
import {Else} from './Else';
import {Then} from './Then';
import type {ConditionProps} from './When';

/** Shows the first `Then` or the first `Else` among its direct children. */
export function If({condition, children}: ConditionProps) {
  const branch = condition ? Then : Else;
  return Children.toArray(children).find(child => isValidElement(child) && child.type === branch) ?? null;
}
