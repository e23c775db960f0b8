import {StyleSheet} from 'react-native';
import {Field, TextInput, type TextInputProps} from '#/view/components/atoms/Form';
import {shownErrorOf} from '#/view/components/atoms/Form/errorProps';
import {ModalRow} from '#/view/components/atoms/ModalLayout';
import {TRACKING_LOCATION} from './trackingLocation';
import type {AccountValues} from './validateAccount';

interface AccountFieldProps extends TextInputProps {
  name: keyof AccountValues;
}

/** One line of the form. What is wrong stands below all of them. */
export const AccountField = ({name, ...props}: AccountFieldProps) => (
  <ModalRow style={styles.row} thin>
    <Field
      {...props}
      component={MarkedInput}
      name={name}
      onBlurTracking={{location: TRACKING_LOCATION, trigger: name}}
      onFocusTracking={{location: TRACKING_LOCATION, trigger: name}}
      testID={name}
    />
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
  /** As high as its row, so that a finger hits it. */
  input: {paddingVertical: 16},
  row: {paddingVertical: 0},
});
