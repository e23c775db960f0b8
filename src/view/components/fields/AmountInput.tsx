import {debounce} from 'es-toolkit/function';
import {useEffect, useRef, useState} from 'react';
import {type AccessibilityProps, Platform, StyleSheet, type TextInput, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {commonTexts} from '#/copy/common';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {Text} from '#/view/components/text/Text';
import {getAmountSize, getTextSize} from '#/view/styles/textStyle';
import theme from '#/view/styles/theme';
import {containValueBetweenMaximumAndMinimum, withoutCommas} from './amountText';
import {BareTextInput} from './BareTextInput';
import {useAmountTyping} from './useAmountTyping';

export interface AmountInputProps {
  /** As typed. */
  value: string;
  /** Called at each change, and with a valid amount when the member has finished. */
  onChange: (text: string) => void;
  /** Dollars. The least is always a cent. */
  maximum: number;
  disabled?: boolean;
  invalid?: boolean;
  loading?: boolean;
  /** Stays empty when the member leaves it so, in place of taking the least. */
  mayBeEmpty?: boolean;
  showPencil?: boolean;
  smallFont?: boolean;
  trackingLocation?: string;
  /** Null leaves the height to the text. */
  wrapperHeightInPixels?: number | null;
  testID?: string;
  /** What a form has to say of its field, such as its error. */
  accessibilityProps?: AccessibilityProps;
}

/** An amount of dollars to type over. What the member leaves behind is brought into range. */
export function AmountInput({
  accessibilityProps,
  disabled = false,
  invalid = false,
  loading = false,
  maximum,
  mayBeEmpty = false,
  onChange,
  showPencil = true,
  smallFont = false,
  testID = '',
  trackingLocation: location,
  value,
  wrapperHeightInPixels = DEFAULT_HEIGHT,
}: AmountInputProps) {
  const input = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(focusTimer.current), []);
  const [trackChange] = useState(() =>
    debounce(
      (place?: string) => analyticsEvents.ON_CHANGE.record({location: place, trigger: 'amount-input'}),
      1000,
    ),
  );
  const {dropCommas, inputProps} = useAmountTyping({
    isFullAt: text => withoutCommas(text).length >= MAX_LENGTH,
    onChange(text) {
      trackChange(location);
      onChange(text);
    },
    value,
  });
  if (loading) return <LoadingBar height={55} width={170} />;

  const finishEditing = () => {
    if (!mayBeEmpty || value !== '')
      onChange(containValueBetweenMaximumAndMinimum({maximum, minimum: null, value}));
  };
  const color = disabled ? 'lightGray' : invalid ? 'firePink' : 'green';
  const look = smallFont ? styles.small : styles.large;
  const height = wrapperHeightInPixels ?? undefined;
  return (
    <View style={styles.row}>
      <View style={styles.amount}>
        <Text
          allowFontScaling={smallFont}
          aria-hidden
          color={color}
          style={[look, styles.sign, {lineHeight: smallFont ? undefined : height}]}
        >
          $
        </Text>
        <BareTextInput
          {...inputProps}
          accessibilityLabel={commonTexts.amount}
          {...accessibilityProps}
          allowFontScaling={smallFont}
          color={color}
          input={{ref: input}}
          inputMode="decimal"
          isInputDisabled={disabled}
          onBlur={() => {
            dropCommas();
            finishEditing();
          }}
          onKeyDown={({key}) => key === 'Enter' && finishEditing()}
          onSubmitEditing={() =>
            analyticsEvents.ON_PRESS.record({location, trigger: 'amount-input-keyboard-done'})
          }
          returnKeyType="done"
          selectionColor={theme.colors[color]}
          style={[look, styles.input, smallFont && styles.high, {lineHeight: height}]}
          testID={testID}
        />
      </View>
      {showPencil && !disabled && (
        <PressableIcon
          backgroundColor="lightestGreen2"
          backgroundSize="large"
          color="green"
          iconName="ic_pencil"
          onPress={() => {
            // On phones the press itself would take the focus away again.
            focusTimer.current = setTimeout(() => input.current?.focus(), 100);
          }}
          tracking={{location, trigger: 'amount-input-pencil'}}
        />
      )}
    </View>
  );
}

const MAX_LENGTH = 8;
const DEFAULT_HEIGHT = 58;

const styles = StyleSheet.create({
  amount: {alignItems: 'center', flexDirection: 'row', flexShrink: 1},
  /** So that a finger hits a small text too. */
  high: {paddingVertical: 10},
  input: {
    flexShrink: 1,
    maxWidth: '100%',
    textAlign: 'left',
    ...(Platform.OS === 'web' && {minWidth: 0}),
  },
  large: {fontFamily: theme.fonts.thin, fontSize: getAmountSize(48)},
  row: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%'},
  sign: {letterSpacing: -0.6, marginRight: 4},
  small: {fontFamily: theme.fonts.thick, fontSize: getTextSize('large')},
});
