import {createContext, useContext} from 'react';
import type {FormState} from './useFormState';

export const FormContext = createContext<FormState<Record<string, unknown>> | null>(null);

/** The state of the form around. */
export function useFormContext(): FormState<Record<string, unknown>> {
  const form = useContext(FormContext);
  if (!form) throw new Error('A form field stands outside any form');
  return form;
}
