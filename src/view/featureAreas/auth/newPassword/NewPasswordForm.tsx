import {type RefObject, useRef} from 'react';
import {type TextInput as PlatformTextInput, StyleSheet} from 'react-native';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Field} from '#/view/components/fields/Form/Field';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import {TextInput} from '#/view/components/fields/Form/TextInput';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {useFocusAfterRefusal} from '#/view/hooks/useFocusAfterRefusal';
import {BrowserForm} from '../fields/BrowserForm';
import {ErrorSlot} from '../fields/ErrorSlot';
import {FieldRow, FieldsCard} from '../fields/FieldsCard';
import {type NewPasswordValues, validateNewPassword} from './validateNewPassword';

/** Takes the new password twice, since it shows only as dots. */
export const NewPasswordForm = () => (
  <Form
    component={NewPasswordFormContent}
    form={FormName.newPassword}
    initialValues={{newPassword: '', newPasswordConfirmation: ''}}
    submitOnEnter={false}
    validate={validateNewPassword}
  />
);

function NewPasswordFormContent({
  fieldErrors,
  formError,
  handleSubmit,
  isSubmitting,
  isValid,
  submitCount,
}: FormContentProps<NewPasswordValues>) {
  const password = useRef<PlatformTextInput>(null);
  const confirmation = useRef<PlatformTextInput>(null);
  useFocusAfterRefusal({fieldErrors, formError, isSubmitting, submitCount}, () =>
    fieldErrors.newPasswordConfirmation && !fieldErrors.newPassword ? confirmation.current : password.current,
  );
  return (
    <BrowserForm onSubmit={handleSubmit}>
      <FieldsCard>
        <FieldRow withBorder>
          <NewPasswordField
            accessibilityLabel={texts.input}
            autoFocus
            inputRef={password}
            name="newPassword"
            onSubmitEditing={() => confirmation.current?.focus()}
            placeholder={texts.new}
            returnKeyType="next"
            trigger="new_password"
          />
        </FieldRow>
        <FieldRow>
          <NewPasswordField
            accessibilityLabel={texts.confirmationInput}
            inputRef={confirmation}
            name="newPasswordConfirmation"
            onSubmitEditing={handleSubmit}
            placeholder={texts.confirmNew}
            returnKeyType="go"
            trigger="new_password_confirmation"
          />
        </FieldRow>
      </FieldsCard>
      <ErrorSlot isSubmitting={isSubmitting}>
        <FormOrFirstFieldError testID="new_password_error" />
      </ErrorSlot>
      <Pressable
        color="black"
        disabled={isSubmitting || !isValid}
        fontSize="large"
        onPress={handleSubmit}
        testID="new_password_submit"
        text={isSubmitting ? copy.saving : texts.submit}
        tracking={{location: TRACKING_LOCATION, trigger: 'submit'}}
      />
    </BrowserForm>
  );
}

const texts = copy.password;

interface NewPasswordFieldProps {
  accessibilityLabel: string;
  autoFocus?: boolean;
  inputRef: RefObject<PlatformTextInput | null>;
  name: keyof NewPasswordValues;
  onSubmitEditing: () => void;
  placeholder: string;
  returnKeyType: 'go' | 'next';
  trigger: string;
}

const NewPasswordField = ({inputRef, name, trigger, ...props}: NewPasswordFieldProps) => (
  <PIIWrapper exclude>
    <Field
      {...props}
      autoCapitalize="none"
      autoComplete="new-password"
      autoCorrect={false}
      component={TextInput}
      fontSizePx={16}
      id={name}
      input={{ref: inputRef}}
      name={name}
      onBlurTracking={{location: TRACKING_LOCATION, trigger}}
      onFocusTracking={{location: TRACKING_LOCATION, trigger}}
      style={styles.input}
      submitBehavior="submit"
      type="password"
    />
  </PIIWrapper>
);

const TRACKING_LOCATION = 'new_password_form';

const styles = StyleSheet.create({input: {flex: 1, height: '100%'}});
