import {StyleSheet, View} from 'react-native';
import {Text} from '#/view/components/text/Text';
import {useGetFocusValue} from '#/view/hooks/useGetFocusValue';
import theme from '#/view/styles/theme';
import {shownErrorOf} from './errorProps';
import {FieldError} from './FieldError';
import {TextInput, type TextInputProps} from './TextInput';

interface FramedInputProps extends TextInputProps {
  /** Stays over the input when the placeholder has gone. */
  label?: string;
}

/** A text input in a frame of its own, with its error below; the component of a `Field`. */
export function FramedInput({label, onBlur, onFocus, style, ...props}: FramedInputProps) {
  const focus = useGetFocusValue({onBlur, onFocus});
  const {field, form, hasError = Boolean(shownErrorOf({field, form})), isInputDisabled} = props;
  return (
    <View style={styles.field}>
      {label ? (
        <Text aria-hidden color="gray" size="small">
          {label}
        </Text>
      ) : null}
      <View
        style={[
          styles.frame,
          focus.isFocused && styles.focused,
          hasError && styles.wrong,
          isInputDisabled && styles.disabled,
        ]}
      >
        <TextInput
          accessibilityLabel={label}
          fontSizePx={16}
          {...props}
          onBlur={focus.onBlur}
          onFocus={focus.onFocus}
          style={[styles.input, style]}
        />
      </View>
      {field && <FieldError hasTopPadding={false} name={field.name} />}
    </View>
  );
}

/** A thicker border that takes no room, so that the text does not move. */
const frameOf = (color: string) => ({borderColor: color, boxShadow: `inset 0px 0px 0px 1px ${color}`});

const styles = StyleSheet.create({
  disabled: {backgroundColor: theme.colors.lightestGray, borderColor: 'transparent'},
  field: {gap: 4, width: '100%'},
  focused: frameOf(theme.colors.blue),
  frame: {borderColor: theme.colors.lightGray, borderRadius: 8, borderWidth: 1, minHeight: 48},
  input: {borderRadius: 8, flex: 1, paddingHorizontal: 15},
  wrong: frameOf(theme.colors.errorInputBorder),
});
