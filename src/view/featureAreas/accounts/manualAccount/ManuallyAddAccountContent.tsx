/*
 * Shows one of three steps inside the form that ManuallyAddAccount sets up: the number fields, the
 * help page or the bank fields. The member moves between the first two, while the third comes up
 * when needsBank turns true after a refusal. The values belong to the form around this component,
 * so changing the step swaps the fields on view and does not start the form again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {BankAccountVerificationStatus} from '#/constants/bankAccountVerification';
import {copy} from '#/copy/copy';
import {Link} from '#/view/components/buttons/Link';
import type {FormContentProps} from '#/view/components/fields/Form';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {FormError} from '#/view/components/fields/Form/FormError';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {ModalBody, ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {BankFields} from './BankFields';
import {HelpScreen} from './HelpScreen';
import {NumberFields} from './NumberFields';
import {RefusalWithLink} from './RefusalWithLink';
import {TRACKING_LOCATION} from './trackingLocation';
import type {AccountValues} from './validateAccount';

interface ManuallyAddAccountContentProps extends FormContentProps<AccountValues> {
  /**
   * Closes the whole sheet, unlike the cancelAction given to HelpScreen, which only goes back one
   * step.
   */
  cancelAction: () => void;
  /** What the last refusal found, when it leads on to help. */
  helpFor?: BankAccountVerificationStatus;
  /** The back-end does not know the bank. */
  needsBank: boolean;
}

type Step = 'additionalFields' | 'form' | 'helpFindingAccountInfo';

const texts = copy.manuallyAddAccount;

/** The numbers first; then, if need be, the bank. What was typed before goes along with the second step. */
export function ManuallyAddAccountContent({
  cancelAction,
  dirty,
  formError,
  handleSubmit,
  helpFor,
  isSubmitting,
  needsBank,
  setFieldTouched,
}: ManuallyAddAccountContentProps) {
  const [step, setStep] = useState<Step>('form');
  // An effect event, so that the effect can call setFieldTouched without listing it as a
  // dependency. Otherwise a new function from the form could run the effect again and reset the
  // step.
  const askForBank = useEffectEvent(() => {
    setStep('additionalFields');
    // Both fields become required as soon as needsBank is true, before the member has seen them,
    // so they start out as untouched.
    setFieldTouched('bankAccountType', false);
    setFieldTouched('institutionName', false);
  });
  // Leads forward only: a needsBank that turns false again does not bring back the number fields.
  useEffect(() => {
    if (needsBank) askForBank();
  }, [needsBank]);

  // Has to stay below the hooks, since React wants the same ones called in each render, help page
  // or not.
  if (step === 'helpFindingAccountInfo') return <HelpScreen cancelAction={() => setStep('form')} />;
  return (
    <>
      <ModalBody style={styles.body}>
        <View style={styles.head}>
          <Headline>{texts.header}</Headline>
          {step === 'form' && (
            <>
              <Text size="small">{texts.disclosurev2}</Text>
              <Link onPress={() => setStep('helpFindingAccountInfo')}>
                <Text color="blue" size="small" underline>
                  {texts.findInfov2}
                </Text>
              </Link>
            </>
          )}
        </View>
        {step === 'form' ? (
          <PIIWrapper exclude>
            <NumberFields />
          </PIIWrapper>
        ) : (
          <BankFields />
        )}
        <View style={styles.error}>
          {formError && helpFor !== undefined ? (
            <ErrorLine errorToShow={<RefusalWithLink finding={helpFor} />} hasTopPadding={false} showError />
          ) : (
            <FormError hasTopPadding={false} />
          )}
        </View>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: copy.cta.close,
          onPress: cancelAction,
          testID: `${TRACKING_LOCATION}-cancel`,
          tracking: {location: TRACKING_LOCATION, trigger: 'cancel'},
        }}
        submitProps={{
          disabled: !dirty,
          label: copy.save,
          onPress: handleSubmit,
          sends: true,
          submitting: isSubmitting,
          submittingText: copy.saving,
          testID: `${TRACKING_LOCATION}-submit`,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: {paddingTop: 24},
  error: {paddingBottom: 8, paddingHorizontal: 8, paddingTop: 16},
  head: {gap: 8, paddingBottom: 12, paddingHorizontal: 8},
});
