import {StyleSheet, View, type ViewProps} from 'react-native';
import {copy} from '#/copy/copy';
import {NumberInputWithForwardRef} from '#/view/components/fields/NumberInputWithForwardRef';
import {useGetFocusValue} from '#/view/hooks/useGetFocusValue';
import theme from '#/view/styles/theme';
import type {Activation} from './useActivation';

export const INPUT_WIDTH = 48;

interface DigitBoxProps {
  activation: Activation;
  /** Among all boxes, from 0. */
  index: number;
  /** What the four boxes of this row are for. */
  instruction: string;
}

/** Takes one digit and hands the caret on to the next box. */
export function DigitBox({activation, index, instruction}: DigitBoxProps) {
  const {isFocused, ...focus} = useGetFocusValue();
  const {digits, errorText, setInput, takeText} = activation;
  return (
    <InputWrapper hasError={errorText !== null} isFocused={isFocused}>
      <NumberInputWithForwardRef
        {...focus}
        accessibilityLabel={copy.onboarding.activateCard.digit(instruction, (index % 4) + 1, 4)}
        autoComplete="off"
        autoFocus={index === 0}
        fontSize={20}
        onValueChange={text => takeText(index, text)}
        ref={input => setInput(index, input)}
        style={styles.input}
        testID={`activation-input-${index + 1}`}
        textAlign="center"
        value={digits[index]}
      />
    </InputWrapper>
  );
}

interface InputWrapperProps extends ViewProps {
  hasError: boolean;
  isFocused?: boolean;
}

const InputWrapper = ({hasError, isFocused, ...props}: InputWrapperProps) => (
  <View {...props} style={[styles.box, isFocused && styles.focused, hasError && styles.wrong]} />
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.darkGray,
    borderRadius: 8,
    borderWidth: 2,
    height: 56,
    justifyContent: 'center',
    width: INPUT_WIDTH,
  },
  focused: {borderColor: theme.colors.blue},
  input: {flex: 1, width: '100%'},
  wrong: {borderColor: theme.colors.firePink},
});
