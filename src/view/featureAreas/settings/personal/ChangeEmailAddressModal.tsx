/*
 * Shows a sheet with a form for a new e-mail address and its confirmation. The form checks both
 * fields through validate and draws its content with the component given to it. When the
 * submission succeeds, the member is logged out with a flag that names the e-mail change as the
 * cause. The content holds no values itself: it gets the form's state and its submit handler as
 * props.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {logout} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {emailSelector} from '#/selectors/user';
import {Form} from '#/view/components/fields/Form/Form';
import {FormError} from '#/view/components/fields/Form/FormError';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {emailErrorOf, errorsByField} from '#/view/components/fields/fieldRules';
import {ModalBody, ModalButtonSection, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {DismissKeyboardWrapper} from '#/view/components/sheetParts/ModalLayout/DismissKeyboardWrapper';
import {DeprecatedModalHeader} from '#/view/components/sheetParts/ModalLayout/ModalHeader';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {SettingsField} from './SettingsField';

/** Takes a new e-mail address. It signs the member out, who then signs in with it. */
export function ChangeEmailAddressModal({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const currentEmail = useAppSelector(emailSelector);
  // State keeps one and the same object for as long as the sheet is mounted. A changed address in
  // the store or another render therefore gives the form no new starting values. The confirmation
  // starts blank, so it has to be typed.
  const [initialValues] = useState({email: currentEmail ?? '', emailConfirmation: ''});
  // The accepted change has closed the sheet by then.
  const signOut = () => {
    // Recorded before the dispatch, with a trigger of its own that tells this logout from the one
    // on the settings page.
    analyticsEvents.LOGOUT.record({trigger: 'email-address-save-button-press'});
    dispatch(logout({isFromEmailUpdate: true, isFromIdle: false}));
  };
  return (
    <ModalSheet testID="ChangeEmailAddressForm">
      <DismissKeyboardWrapper>
        <DeprecatedModalHeader
          cancelAction={cancelAction}
          title={copy.updateYourEmailAddress}
          trackingLocation="settings"
        />
        <Form
          component={ChangeEmailAddressFormContent}
          form={FormName.editEmailAddress}
          initialValues={initialValues}
          onSubmitSuccess={signOut}
          validate={validate}
        />
      </DismissKeyboardWrapper>
    </ModalSheet>
  );
}

/**
 * The keys must match the names of the two fields below and the keys that validate returns.
 */
interface EmailValues {
  email: string;
  emailConfirmation: string;
}

/** Letter case and outer blanks make no other address. What is sent stays as it was typed. */
function validate(values: EmailValues) {
  // Works on copies, so the typed values stay untouched. "A" in one field and "a " in the other
  // both become "a" and count as equal.
  const email = values.email.trim().toLowerCase();
  const emailConfirmation = values.emailConfirmation.trim().toLowerCase();
  // The confirmation is first checked as an address by itself, and only if that finds no error is
  // it compared with the first field. A malformed confirmation thus shows its own error and not
  // the one about a mismatch. Undefined means that the field is fine.
  return errorsByField({
    email: emailErrorOf(email),
    emailConfirmation:
      emailErrorOf(emailConfirmation) ??
      (emailConfirmation === email ? undefined : copy.validation.emailMatch),
  });
}

/**
 * The button stays disabled until a value differs from its starting one, so an untouched form
 * can't be sent.
 */
const ChangeEmailAddressFormContent = ({
  dirty,
  handleSubmit,
  isSubmitting,
}: FormContentProps<EmailValues>) => (
  <>
    <ModalBody style={styles.fields}>
      <Text>{copy.updateEmailLogoutSessionDisclaimer}</Text>
      <SettingsField {...emailInput} label={copy.email} name="email" />
      <SettingsField
        {...emailInput}
        label={copy.emailConfirmation}
        name="emailConfirmation"
        trigger="email-confirmation"
      />
      <FormError />
    </ModalBody>
    <ModalButtonSection
      submitProps={{
        disabled: !dirty,
        label: copy.updateEmail,
        onPress: handleSubmit,
        sends: true,
        submitting: isSubmitting,
        submittingText: copy.updating,
        tracking: {location: 'settings', trigger: 'email-address-save'},
      }}
    />
  </>
);

/**
 * Spread into both fields so that they behave alike. Capitals and corrections are turned off
 * because a keyboard would otherwise alter an address while it is typed. The const assertion keeps
 * the literal types, where plain strings would be too wide for props that take fixed values.
 */
const emailInput = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  autoCorrect: false,
  type: 'email',
} as const;

const styles = StyleSheet.create({
  fields: {gap: 16, paddingBottom: 16, paddingHorizontal: 24, paddingTop: 20},
});
