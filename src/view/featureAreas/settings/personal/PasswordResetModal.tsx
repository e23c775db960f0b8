import {StyleSheet, View} from 'react-native';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {Form} from '#/view/components/fields/Form/Form';
import {FormError} from '#/view/components/fields/Form/FormError';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {errorsByField} from '#/view/components/fields/fieldRules';
import {PasswordChecklist} from '#/view/components/fields/PasswordChecklist';
import {passwordErrorOf} from '#/view/components/fields/passwordErrorOf';
import {
  ModalBody,
  ModalButtonSection,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {SettingsField} from './SettingsField';

/** Takes a new password. The member stays signed in. */
export function PasswordResetModal({cancelAction}: {cancelAction: () => void}) {
  return (
    <ModalSheet>
      <Form
        form={FormName.changePassword}
        initialValues={{newPassword: '', newPasswordConfirmation: ''}}
        onSubmitSuccess={cancelAction}
        validate={validate}
      >
        {form => <ChangePasswordFormContent {...form} closeModal={cancelAction} />}
      </Form>
    </ModalSheet>
  );
}

interface PasswordValues {
  newPassword: string;
  newPasswordConfirmation: string;
}

function validate({newPassword, newPasswordConfirmation}: PasswordValues) {
  const confirmationError = newPasswordConfirmation ? copy.validation.passwordMatch : copy.required;
  return errorsByField({
    newPassword: passwordErrorOf(newPassword),
    newPasswordConfirmation:
      newPasswordConfirmation && newPasswordConfirmation === newPassword ? undefined : confirmationError,
  });
}

interface ContentProps extends FormContentProps<PasswordValues> {
  closeModal: () => void;
}

const ChangePasswordFormContent = ({closeModal, dirty, handleSubmit, isSubmitting}: ContentProps) => (
  <>
    <ModalBody style={styles.fields}>
      <ModalTitle>{copy.password.create}</ModalTitle>
      <PasswordInput label={copy.password.new} name="newPassword" />
      <PasswordInput label={copy.password.confirmNew} name="newPasswordConfirmation" />
      <FormError testID="password_form_error" />
      <View style={styles.checklist}>
        <PasswordChecklist />
      </View>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{
        onPress: closeModal,
        tracking: {location: 'settings', trigger: 'change-password-cancel'},
      }}
      submitProps={{
        disabled: !dirty,
        label: copy.save,
        onPress: handleSubmit,
        sends: true,
        submitting: isSubmitting,
        submittingText: copy.saving,
        tracking: {location: 'settings', trigger: 'change-password-save'},
      }}
    />
  </>
);

const PasswordInput = ({label, name}: {label: string; name: keyof PasswordValues}) => (
  <SettingsField
    autoCapitalize="none"
    autoComplete="new-password"
    autoCorrect={false}
    label={label}
    name={name}
    onBlurTracking={{location: 'settings', trigger: `${name}-blur`}}
    onFocusTracking={{location: 'settings', trigger: `${name}-focus`}}
    type="password"
  />
);

const styles = StyleSheet.create({
  checklist: {marginHorizontal: -16, marginTop: -8},
  fields: {gap: 16, paddingBottom: 16, paddingHorizontal: 24, paddingTop: 24},
});
