import type {Ref} from 'react';
import {Platform, StyleSheet, TextInput, type TextInputProps, type TextStyle} from 'react-native';
import {getTextColor, getTextSize, getTextWeight} from '#/view/styles/textStyle';
import type {ColorName} from '#/view/styles/theme';

export interface BareTextInputProps
  extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'onKeyPress' | 'placeholderTextColor'> {
  onValueChange?: (text: string) => void;
  /** Key presses in the browser; `key` is "Enter" for the key that confirms. */
  onKeyDown?: (event: {key: string}) => void;
  type?: 'default' | 'number';
  color?: ColorName;
  placeholderTextColor?: ColorName;
  isInputDisabled?: boolean;
  /** Its `ref` receives the input, to focus it. */
  input?: {ref?: Ref<TextInput>};
}

/** A text input without any frame: what stands around it shows focus and errors. */
export function BareTextInput({
  color,
  input,
  isInputDisabled,
  onKeyDown,
  onValueChange,
  placeholderTextColor = 'lightGray',
  style,
  type = 'default',
  ...props
}: BareTextInputProps) {
  return (
    <TextInput
      editable={!isInputDisabled}
      keyboardType={type === 'number' ? 'decimal-pad' : 'default'}
      {...props}
      onChangeText={onValueChange}
      onKeyPress={Platform.OS === 'web' ? (onKeyDown as never) : undefined}
      placeholderTextColor={getTextColor(placeholderTextColor)}
      ref={input?.ref}
      style={[styles.input, color && {color: getTextColor(color)}, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    color: getTextColor(),
    fontFamily: getTextWeight(),
    fontSize: getTextSize(),
    padding: 0,
    ...(Platform.OS === 'web' && ({outlineStyle: 'none'} as unknown as TextStyle)),
  },
});
