import {useRef} from 'react';
import {type TextInput as PlatformTextInput, StyleSheet} from 'react-native';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Field} from '#/view/components/fields/Form/Field';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import {TextInput} from '#/view/components/fields/Form/TextInput';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {emailErrorOf} from '#/view/components/fields/fieldRules';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {useFocusAfterRefusal} from '#/view/hooks/useFocusAfterRefusal';
import {ErrorSlot} from '../fields/ErrorSlot';
import {parseEmail} from '../fields/email';
import {FieldRow, FieldsCard} from '../fields/FieldsCard';

interface EmailValues {
  email: string;
}

/** Has the link sent. The answer never tells whether there is an account with that address. */
export const EmailForm = ({isAccountSetup}: {isAccountSetup: boolean}) => (
  <Form
    extraSubmissionData={{isAccountSetup}}
    form={FormName.email}
    initialValues={{email: ''}}
    validate={validate}
  >
    {form => (
      <EmailFormContent
        {...form}
        trackingLocation={isAccountSetup ? 'setup_account_email_form' : 'recover_account_email_form'}
      />
    )}
  </Form>
);

function validate({email}: EmailValues) {
  const error = emailErrorOf(email);
  return error ? {email: error} : {};
}

function EmailFormContent({
  dirty,
  fieldErrors,
  formError,
  handleSubmit,
  isSubmitting,
  submitCount,
  trackingLocation,
}: FormContentProps<EmailValues> & {trackingLocation: string}) {
  const input = useRef<PlatformTextInput>(null);
  useFocusAfterRefusal({fieldErrors, formError, isSubmitting, submitCount}, () => input.current);
  return (
    <>
      <FieldsCard>
        <FieldRow>
          <PIIWrapper>
            <Field
              accessibilityHint={copy.setupAccount.emailHint}
              accessibilityLabel={copy.email}
              autoCapitalize="none"
              autoComplete="email"
              autoCorrect={false}
              autoFocus
              component={TextInput}
              fontSizePx={16}
              id="email"
              input={{ref: input}}
              name="email"
              onSubmitEditing={handleSubmit}
              parse={parseEmail}
              placeholder={copy.email}
              returnKeyType="go"
              style={styles.input}
              type="email"
            />
          </PIIWrapper>
        </FieldRow>
      </FieldsCard>
      <ErrorSlot isSubmitting={isSubmitting}>
        <FormOrFirstFieldError />
      </ErrorSlot>
      <Pressable
        color="black"
        disabled={!dirty || isSubmitting}
        fontSize="large"
        onPress={handleSubmit}
        testID="submit_email_recover"
        text={isSubmitting ? copy.loading : copy.next}
        tracking={{location: trackingLocation, trigger: 'submit'}}
      />
    </>
  );
}

const styles = StyleSheet.create({input: {flex: 1, height: '100%'}});
