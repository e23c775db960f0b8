import {useState} from 'react';
import type {TextInputProps} from 'react-native';
import {withoutCommas} from './amountText';

interface AmountTyping {
  /** Whether there is no room for another digit where the caret stands. */
  isFullAt: (text: string, caret: number) => boolean;
  /** Gets the amount without commas. */
  onChange: (text: string) => void;
  value: string;
}

/**
 * What an input needs for an amount to be typed as the member writes it, and mended anywhere in it. The commas stay
 * within the input, until it is left.
 */
export function useAmountTyping({isFullAt, onChange, value}: AmountTyping) {
  const [typed, setTyped] = useState('');
  const [selection, setSelection] = useState<{start: number; end: number}>();
  const text = withoutCommas(typed) === value ? typed : value;
  const {start, end} = selection ?? {start: text.length, end: text.length};
  const inputProps = {
    // A limit at all times would cut what is pasted.
    maxLength: start === end && isFullAt(text, start) ? text.length : undefined,
    onSelectionChange: ({nativeEvent}) => setSelection(nativeEvent.selection),
    onValueChange(next: string) {
      if (next === text) return;
      setTyped(next);
      onChange(withoutCommas(next));
    },
    value: text,
  } satisfies TextInputProps & {onValueChange: (next: string) => void};
  return {dropCommas: () => setTyped(''), inputProps};
}
