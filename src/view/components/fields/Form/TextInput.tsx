import {StyleSheet} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {useGetFocusValue} from '#/view/hooks/useGetFocusValue';
import theme from '#/view/styles/theme';
import {BareTextInput, type BareTextInputProps} from '../BareTextInput';
import {errorPropsOf, shownErrorOf} from './errorProps';
import type {FieldComponentProps} from './types';

export interface TextInputProps
  extends Omit<BareTextInputProps, 'keyboardType' | 'type'>,
    Partial<FieldComponentProps> {
  type?: 'text' | 'email' | 'password' | 'number';
  /** Asks for a keyboard of digits only. */
  keyboardType?: 'number';
  fontSizePx?: number;
  /** Whether it is wrong, and its text red; by default it is wrong while its field shows an error. */
  hasError?: boolean;
  /** Draws a line under the input. */
  withBorder?: boolean;
  onFocusTracking?: Record<string, unknown>;
  onBlurTracking?: Record<string, unknown>;
}

/** The text input of forms, by itself or as the component of a `Field`. */
export function TextInput({
  accessibilityLabel,
  color,
  field,
  fontSizePx,
  form,
  hasError,
  keyboardType,
  onBlur,
  onBlurTracking,
  onFocus,
  onFocusTracking,
  onValueChange,
  style,
  type = 'text',
  value,
  withBorder,
  ...props
}: TextInputProps) {
  const focus = useGetFocusValue();
  const isWrong = hasError ?? Boolean(shownErrorOf({field, form}));
  return (
    <BareTextInput
      // A placeholder names the input only until something is typed.
      accessibilityLabel={accessibilityLabel ?? props.placeholder}
      inputMode={keyboardType === 'number' ? 'numeric' : inputModes[type]}
      secureTextEntry={type === 'password'}
      {...errorPropsOf({field, form}, isWrong)}
      {...props}
      color={hasError ? 'errorText' : color}
      onBlur={event => {
        if (onBlurTracking) analyticsEvents.ON_BLUR.record(onBlurTracking);
        onBlur?.(event);
        field?.onBlur();
        focus.onBlur(event);
      }}
      onFocus={event => {
        if (onFocusTracking) analyticsEvents.ON_FOCUS.record(onFocusTracking);
        onFocus?.(event);
        focus.onFocus(event);
      }}
      onValueChange={onValueChange ?? field?.onChange}
      style={[
        styles.input,
        withBorder && styles.underlined,
        withBorder && focus.isFocused && styles.focused,
        withBorder && isWrong && styles.wrong,
        fontSizePx !== undefined && {fontSize: fontSizePx},
        style,
      ]}
      value={value ?? (field && textOf(field.value))}
    />
  );
}

TextInput.displayName = 'text-input';

export default TextInput;

const inputModes = {email: 'email', number: 'decimal', password: undefined, text: undefined} as const;

/** A field without a value yet shows an empty input. */
const textOf = (value: unknown) => (value == null ? '' : String(value));

const styles = StyleSheet.create({
  focused: {borderBottomColor: theme.colors.blue},
  input: {width: '100%'},
  wrong: {borderBottomColor: theme.colors.errorInputBorder},
  underlined: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2, paddingVertical: 12},
});
