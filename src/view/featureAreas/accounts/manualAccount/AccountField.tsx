import {StyleSheet} from 'react-native';
import {Field, FieldError, TextInput, type TextInputProps} from '#/view/components/fields/Form';
import {shownErrorOf} from '#/view/components/fields/Form/errorProps';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {TRACKING_LOCATION} from './trackingLocation';
import type {AccountValues} from './validateAccount';

interface AccountFieldProps extends TextInputProps {
  name: keyof AccountValues;
}

/** One line of the form, with what is wrong with it. */
export const AccountField = ({name, ...props}: AccountFieldProps) => (
  <ModalRow style={styles.row} thin verticalizeContent>
    <Field
      {...props}
      component={MarkedInput}
      name={name}
      onBlurTracking={{location: TRACKING_LOCATION, trigger: name}}
      onFocusTracking={{location: TRACKING_LOCATION, trigger: name}}
      testID={name}
    />
    <FieldError hasTopPadding={false} name={name} style={styles.error} />
  </ModalRow>
);

/** A field left empty has only its placeholder to turn red. */
function MarkedInput(props: TextInputProps) {
  const isWrong = Boolean(shownErrorOf(props));
  return (
    <TextInput
      {...props}
      hasError={isWrong}
      placeholderTextColor={isWrong ? 'errorText' : undefined}
      style={styles.input}
    />
  );
}

const styles = StyleSheet.create({
  error: {paddingBottom: 12},
  /** As high as its row, so that a finger hits it. */
  input: {paddingVertical: 16},
  row: {paddingVertical: 0},
});
