/*
 * Shows a text field with a pencil that moves the focus into it, or a loading bar in place of
 * both. The parent holds the text: a change goes up through onChange at once and comes back as
 * value. The analytics event follows later, on a debounce that is kept between renders.
 */
import {debounce} from 'es-toolkit/function';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {BareTextInput} from '#/view/components/fields/BareTextInput';
import {LoadingBar} from '#/view/components/rows/LoadingBar';

interface TextInputWithPencilProps {
  value?: string;
  onChange: (text: string) => void;
  placeholder: string;
  trackingLocation: string;
  disabled?: boolean;
  loading?: boolean;
}

const TYPING_PAUSE_MS = 1000;

/** A line of text that can be changed in place. What is typed in one go is recorded once. */
export function TextInputWithPencil({
  disabled = false,
  loading = false,
  onChange,
  placeholder,
  trackingLocation,
  value,
}: TextInputWithPencilProps) {
  const input = useRef<TextInput>(null);
  // Kept in state so that all renders share one timer. A debounce made anew on each render would
  // record every key. It goes on using the trackingLocation of the first render.
  const [recordChange] = useState(() =>
    debounce(
      () => analyticsEvents.ON_CHANGE.record({location: trackingLocation, trigger: 'amount-input'}),
      TYPING_PAUSE_MS,
    ),
  );
  // flush is the cleanup: leaving 300 ms after the last key records the waiting change instead of
  // losing it.
  useEffect(() => recordChange.flush, [recordChange]);
  // Stands below the hooks, which must run on each render, loading or not.
  if (loading) return <LoadingBar />;

  const change = (text: string) => {
    // A missing value counts as the empty text that the field shows, so an event without a real
    // change is neither passed on nor recorded.
    if (text === (value ?? '')) return;
    onChange(text);
    recordChange();
  };
  return (
    <View style={styles.row}>
      <BareTextInput
        accessibilityLabel={placeholder}
        input={{ref: input}}
        isInputDisabled={disabled}
        onValueChange={change}
        placeholder={placeholder}
        style={styles.input}
        testID="amountInput"
        value={value ?? ''}
      />
      <PressableIcon
        color="lightGray"
        iconName="ic_pencil"
        onPress={() => input.current?.focus()}
        tracking={{location: trackingLocation, trigger: 'amount-input-pencil'}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** High enough for a finger: the row around it leaves the room. */
  input: {flexShrink: 1, paddingVertical: 12, width: '80%'},
  row: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%'},
});
