import {useEffect, useEffectEvent} from 'react';
import type {TextInput} from 'react-native';

interface FormProgress {
  fieldErrors: object;
  formError: string;
  isSubmitting: boolean;
  submitCount: number;
}

/** When a submission comes back with an error, the focus goes to the input that the member has to change, if any. */
export function useFocusAfterRefusal(
  {fieldErrors, formError, isSubmitting, submitCount}: FormProgress,
  findInput: () => TextInput | null,
): void {
  const focus = useEffectEvent(() => {
    if (formError || Object.keys(fieldErrors).length > 0) findInput()?.focus();
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) focus();
  }, [isSubmitting, submitCount]);
}
