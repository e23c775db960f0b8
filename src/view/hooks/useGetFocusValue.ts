import {useCallback, useState} from 'react';

interface FocusHandlers<Event> {
  onFocus?: (event: Event) => void;
  onBlur?: (event: Event) => void;
}

/** Whether an input has the focus; hand it the two returned handlers. */
export function useGetFocusValue<Event = unknown>({onBlur, onFocus}: FocusHandlers<Event> = {}) {
  const [isFocused, setFocused] = useState(false);
  return {
    isFocused,
    onBlur: useCallback(
      (event: Event) => {
        onBlur?.(event);
        setFocused(false);
      },
      [onBlur],
    ),
    onFocus: useCallback(
      (event: Event) => {
        onFocus?.(event);
        setFocused(true);
      },
      [onFocus],
    ),
  };
}
