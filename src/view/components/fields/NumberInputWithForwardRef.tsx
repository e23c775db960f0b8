/*
 * Wraps the bare text input so that typed text is stripped to its digits before it is kept and
 * reported.
 */
import {type Ref, useState} from 'react';
import type {TextInput, TextStyle} from 'react-native';
import {BareTextInput, type BareTextInputProps} from './BareTextInput';

interface NumberInputProps extends Omit<BareTextInputProps, 'input' | 'type'> {
  fontSize?: number;
  textAlign?: 'left' | 'center' | 'right';
  ref?: Ref<TextInput>;
}

/** Takes digits and nothing else. It keeps its text itself unless it is given a `value`. */
export function NumberInputWithForwardRef({
  fontSize,
  onValueChange,
  ref,
  style,
  textAlign,
  value,
  ...props
}: NumberInputProps) {
  const [typed, setTyped] = useState('');
  const shown = value ?? typed;
  const takeText = (text: string) => {
    // Signs and decimal points go too: '-1.5' becomes '15'.
    const digits = text.replace(/\D/g, '');
    setTyped(digits);
    // The caller hears only of a difference from what is shown: with '7' there, typing '7x'
    // reports nothing.
    if (digits !== shown) onValueChange?.(digits);
  };
  // A size or alignment that is not given adds no key, and `style` comes later in the list, so it
  // wins over both.
  const look: TextStyle = {...(fontSize !== undefined && {fontSize}), ...(textAlign && {textAlign})};
  return (
    <BareTextInput
      inputMode="numeric"
      {...props}
      input={{ref}}
      onValueChange={takeText}
      style={[look, style]}
      value={shown}
    />
  );
}
