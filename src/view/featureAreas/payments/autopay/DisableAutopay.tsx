import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {FormOrFirstFieldError} from '#/view/components/fields/Form';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useBackButton} from '#/view/hooks/useBackButton';
import {AutopayPicture} from './AutopayPicture';
import type {StepProps} from './StepButtons';

interface DisableAutopayProps extends Pick<StepProps, 'onCancel' | 'onSubmit' | 'tracking'> {
  submitting?: boolean;
}

const texts = copy.autopay.disable;

/** Asks before AutoPay is turned off. */
export function DisableAutopay({onCancel, onSubmit, submitting = false, tracking}: DisableAutopayProps) {
  useBackButton(() => {
    if (!submitting) onCancel();
    return !submitting;
  });
  return (
    <>
      <ModalBody testID="autopay-disable-modal">
        <AutopayPicture />
        <View style={styles.words}>
          <Headline>{texts.title}</Headline>
          <ModalBodyText>{texts.subtitle}</ModalBodyText>
          <FormOrFirstFieldError />
        </View>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          disabled: submitting,
          label: texts.cancel,
          onPress: onCancel,
          testID: 'autopay-disable-cancel-button',
          tracking: {...tracking, trigger: 'cancel'},
        }}
        submitProps={{
          label: texts.submit,
          onPress: onSubmit,
          submitting,
          sends: true,
          submittingText: copy.autopay.turningOff,
          testID: 'autopay-disable-submit-button',
          tracking: {...tracking, trigger: 'submit'},
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({words: {gap: 8, paddingHorizontal: 8, paddingVertical: 16}});
