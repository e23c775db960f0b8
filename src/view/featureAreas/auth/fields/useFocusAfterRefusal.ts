import {useEffect, useEffectEvent} from 'react';
import type {TextInput} from 'react-native';

interface Submissions {
  isSubmitting: boolean;
  submitCount: number;
}

/** Once a submission has come back, the focus goes to the input that the member has to change, if there is one. */
export function useFocusAfterRefusal(
  {isSubmitting, submitCount}: Submissions,
  findInput: () => TextInput | null | undefined,
): void {
  const focus = useEffectEvent(() => findInput()?.focus());
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) focus();
  }, [isSubmitting, submitCount]);
}
