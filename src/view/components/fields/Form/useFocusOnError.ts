import {type RefObject, useEffect} from 'react';
import {Platform, type View} from 'react-native';

interface FormProgress {
  isSubmitting: boolean;
  submitCount: number;
}

/** In the browser, a submission that comes back leads the member to the first control that is marked as wrong. */
export function useFocusOnError(
  form: RefObject<View | null>,
  {isSubmitting, submitCount}: FormProgress,
): void {
  useEffect(() => {
    if (Platform.OS !== 'web' || submitCount === 0 || isSubmitting) return;
    const frame = form.current as unknown as HTMLElement | null;
    const [first, ...others] = frame?.querySelectorAll<HTMLElement>('[aria-invalid="true"]') ?? [];
    // The form may know better which one it was.
    if (!first || [first, ...others].some(control => control.contains(document.activeElement))) return;
    const control = first.querySelector<HTMLElement>('[role="radio"][tabindex="0"]') ?? first;
    control.focus();
  }, [form, isSubmitting, submitCount]);
}
